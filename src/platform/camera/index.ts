/*
 * Reads the current permission first, and requests it only if it isn't granted.
 */
import { Camera } from 'expo-camera';
import type { RequestCameraPermission } from './types';

export const requestCameraPermission: RequestCameraPermission = async () =>
  (await Camera.getCameraPermissionsAsync()).granted || (await Camera.requestCameraPermissionsAsync()).granted;

import { Camera } from 'expo-camera';
import type { AskCameraPermission } from './types';

export const requestCameraPermission: AskCameraPermission = async () =>
  (await Camera.getCameraPermissionsAsync()).granted || (await Camera.requestCameraPermissionsAsync()).granted;

import { Camera } from 'expo-camera';
import type { AskCameraPermission } from './types';

export const askCameraPermission: AskCameraPermission = async () =>
  (await Camera.getCameraPermissionsAsync()).granted || (await Camera.requestCameraPermissionsAsync()).granted;

/*
 * Reads the device's details once, when the module loads. A missing version or model name becomes
 * an empty string.
 */
import { nativeApplicationVersion } from 'expo-application';
import { modelName, osVersion } from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './types';

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  osVersion: osVersion ?? '',
  osLevel: String(Platform.Version),
  model: modelName ?? '',
  appVersion: nativeApplicationVersion ?? '',
};

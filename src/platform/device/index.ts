import { nativeApplicationVersion } from 'expo-application';
import { modelName } from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './types';

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  osVersion: String(Platform.Version),
  model: modelName ?? '',
  appVersion: nativeApplicationVersion ?? '',
};

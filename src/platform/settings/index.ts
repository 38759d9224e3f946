/*
 * Leaves opening the settings to React Native's `Linking`.
 */
import { Linking } from 'react-native';
import type { OpenSettings } from './types';

export const openSettings: OpenSettings = () => Linking.openSettings();

/*
 * Writes a tiny Expo project, whose only screen shows one word, and then calls the build with the
 * project's `dist` folder, whose path it returns.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { buildForBrowser } from '../build';

const project = '.expo/blank-page';

/**
 * Metro only finds files in the project and its watched folders, so the root, which has
 * `node_modules`, is added. `JSON.stringify` makes its path a valid string literal, even with the
 * backslashes of Windows.
 */
const sources = {
  'package.json': JSON.stringify({ name: 'blank', main: 'index.js' }),
  'app.json': JSON.stringify({ expo: { name: 'blank', slug: 'blank', web: { bundler: 'metro', output: 'single' } } }),
  'index.js': `
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text, View } from 'react-native';
registerRootComponent(() => createElement(View, null, createElement(Text, null, 'Blank')));`,
  'metro.config.js': `
const config = require('expo/metro-config').getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(resolve('.'))}];
module.exports = config;`,
};

/** The least that this framework can show, to measure the app against: one word, built like the app. */
export async function buildBlankPage() {
  mkdirSync(project, { recursive: true });
  // Files are overwritten on each run. `trimStart` removes the line break with which the template
  // strings begin.
  for (const [name, text] of Object.entries(sources)) writeFileSync(`${project}/${name}`, text.trimStart());
  return buildForBrowser(`${project}/dist`, project);
}

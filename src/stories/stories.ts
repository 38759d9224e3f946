/// <reference types="expo/types/metro-require" />
import { storiesOf, type Story } from './catalogue';

// Each file is only loaded when it's opened, so that a broken one doesn't break the others.
const files = require.context('..', true, /\.stories\.tsx$/, 'lazy');
const fileOf = new Map(files.keys().map((file) => [file.replace(/^.*\/|\.stories\.tsx$/g, ''), file]));

/** The names of all components with stories. */
export const names = [...fileOf.keys()].sort();

const opened = new Map<string, Promise<Story[]>>();

async function load(name: string) {
  const { default: shared, ...named } = await files(fileOf.get(name)!);
  return storiesOf(name, shared, named);
}

/** The same promise each time, as React's `use` needs it. */
export function open(name: string) {
  const known = opened.get(name) ?? load(name);
  opened.set(name, known);
  return known;
}

/// <reference types="expo/types/metro-require" />
import { storiesOf, type Story } from './catalogue';

// Each file is only loaded when it's opened, so that a broken one doesn't break the others.
const files = require.context('..', true, /\.stories\.tsx$/, 'lazy');
const fileOf = new Map(files.keys().map((file) => [file.replace(/^.*\/|\.stories\.tsx$/g, ''), file]));

/** The names of all components with stories. */
export const componentNames = [...fileOf.keys()].sort();

const loadedStories = new Map<string, Promise<Story[]>>();

async function importStories(name: string) {
  const { default: shared, ...named } = await files(fileOf.get(name)!);
  return storiesOf(name, shared, named);
}

/** Loads a component's stories. Returns the same promise each time, as React's `use` requires. */
export function load(name: string) {
  const stories = loadedStories.get(name) ?? importStories(name);
  loadedStories.set(name, stories);
  return stories;
}

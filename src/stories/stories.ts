/// <reference types="expo/types/metro-require" />
import { storiesOf, type StoryModule } from './catalogue';

const files = require.context('..', true, /\.stories\.tsx$/);

/** Every story of the repository, by title. */
export const stories = files
  .keys()
  .flatMap((file) => storiesOf(files(file) as StoryModule))
  .sort((one, other) => one.title.localeCompare(other.title));

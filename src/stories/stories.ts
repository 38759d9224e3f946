/// <reference types="expo/types/metro-require" />
import { storiesOf } from './catalogue';

const files = require.context('..', true, /\.stories\.tsx$/);

/** Every story of the repository, by title. */
export const stories = files
  .keys()
  .flatMap((file) => {
    const { default: shared, ...named } = files(file);
    return storiesOf(shared, named);
  })
  .sort((one, other) => one.title.localeCompare(other.title));

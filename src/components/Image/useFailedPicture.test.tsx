/*
 * Follows a failed picture through its retries in the three components that use
 * `useFailedPicture`. Fake timers drive the waiting, and events fired by hand play the part of the
 * network. The helpers tell two kinds of pictures apart: hidden ones, which are attempts to load
 * the picture again, and visible ones, which the user sees.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ImageOrNotFound } from '@/components/ImageOrNotFound/ImageOrNotFound';
import { ProductPicture } from '@/components/offers/Offer/ProductPicture';
import { Image } from './Image';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Finds the rendered pictures by a prop that `Bitmap` sets on them.
 */
const pictures = () => screen.container.queryAll(({ props }) => 'contentFit' in props);
const isHidden = (picture: ReturnType<typeof pictures>[number]) =>
  StyleSheet.flatten(picture.props.style).opacity === 0;
const attempts = () => pictures().filter(isHidden);
/**
 * Describes what the user sees: the address of a picture, "placeholder" for a bundled one, which
 * has no address here, or "nothing" for a picture without a source.
 */
const shown = () =>
  pictures()
    .filter((picture) => !isHidden(picture))
    .map(({ props: { source } }) => (source.length ? (source[0].uri ?? 'placeholder') : 'nothing'));
/**
 * The timers set state, so they have to run inside `act`.
 */
const advance = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const fail = (picture = pictures()[0]!) => fireEvent(picture, 'error', { nativeEvent: { error: 'Offline' } });

// `Image` has no placeholder, so its box is just empty.
test.each([
  ['placeholder', 'ImageOrNotFound', (url: string) => <ImageOrNotFound url={url} size={65} notFoundSize={42} />],
  ['placeholder', 'ProductPicture', (url: string) => <ProductPicture url={url} size={65} />],
  ['nothing', 'Image', (url: string) => <Image source={{ uri: url }} size={65} />],
])('%s stands in for a failed picture in %s until a retry out of sight has loaded it', async (standIn, _, element) => {
  const { rerender } = await render(element('/rice.png'));
  await fail();
  await advance(4999);
  expect([shown(), attempts()]).toEqual([[standIn], []]);

  // The first attempt starts after exactly 5 seconds. It gets no answer, and 10 seconds later a
  // second one takes its place: a new element, with the old one gone.
  await advance(1);
  const [unanswered] = attempts();
  await advance(10_000);
  const [refused, ...others] = attempts();
  expect(refused).not.toBe(unanswered);
  expect(others).toEqual([]);
  // A failed attempt changes nothing on the screen; the next one comes by itself.
  await fail(refused);
  expect(shown()).toEqual([standIn]);

  // The third attempt loads, so the picture returns and the hidden copy disappears.
  await advance(20_000);
  await fireEvent(attempts()[0]!, 'load', { nativeEvent: {} });
  expect([shown(), attempts()]).toEqual([['/rice.png'], []]);

  // A failure belongs to its address. Another address starts afresh, as in a reused row of a list,
  // and on the way back the earlier failure is forgotten.
  await fail();
  await rerender(element('/beans.png'));
  expect([shown(), attempts()]).toEqual([['/beans.png'], []]);
  await rerender(element('/rice.png'));
  expect(shown()).toEqual(['/rice.png']);
});

// Runs in the page before the app. Polling from outside would cost the throttled CPU a message each time.
{
  const frame = () => new Promise(requestAnimationFrame);

  /** Resolves with the time of the first frame in which the condition holds. */
  const until = async (condition) => {
    const limit = performance.now() + 60_000;
    while (!condition()) {
      if (performance.now() > limit) throw new Error('Timed out');
      await frame();
    }
    return performance.now();
  };

  const isSeen = (element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  };
  const isInViewport = (element) => {
    const { left, right, top, bottom, width } = element.getBoundingClientRect();
    // A screen ends where the tabs begin.
    const end = element.closest('[role="main"]')?.getBoundingClientRect().bottom ?? innerHeight;
    return width > 0 && right > 0 && left < innerWidth && bottom > 0 && top < end;
  };

  const someText = (test) => {
    const texts = document.createTreeWalker(document.getElementById('root') ?? new Comment(), NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) if (test(texts.currentNode.data, texts.currentNode.parentElement)) return true;
    return false;
  };

  const firstText = until(() => someText((text, element) => /\p{Letter}/u.test(text) && isSeen(element)));

  const isAwaitedFont = ({ family, status }) =>
    status === 'loading' &&
    someText((_, element) => isInViewport(element) && getComputedStyle(element).fontFamily.includes(family));

  // Only placeholders and spinners have an endless animation.
  const isPlaceholder = ({ effect }) => effect.getTiming().iterations === Infinity && isInViewport(effect.target);
  const knownPictures = new WeakSet();
  // A picture may appear and load between two frames, as in a banner without a placeholder.
  const arePicturesLoaded = () => {
    const visible = [...document.images].filter(isInViewport);
    const areLoaded = visible.every((image) => image.complete && knownPictures.has(image));
    visible.forEach((image) => knownPictures.add(image));
    return areLoaded;
  };
  const isComplete = () =>
    document.querySelector('[role="main"] img') &&
    !document.getAnimations().some(isPlaceholder) &&
    arePicturesLoaded() &&
    (document.fonts.status === 'loaded' || ![...document.fonts].some(isAwaitedFont));

  /** Resolves with the time from which the viewport has all its content, pictures and fonts, for at least a second. */
  const viewportComplete = async () => {
    await firstText;
    for (;;) {
      const since = await until(isComplete);
      let hasStayed = true;
      await until(() => !(hasStayed = isComplete()) || performance.now() > since + 1000);
      if (hasStayed) return since;
    }
  };

  /** Resolves with the time from the next tap until the condition holds. */
  const afterTap = async (condition) => {
    let tapped;
    addEventListener('click', ({ timeStamp }) => (tapped = timeStamp), { capture: true, once: true });
    return (await until(() => tapped && condition())) - tapped;
  };

  /** Resolves with the durations of all frames in this time, the shortest first. */
  const frameLengths = async (time) => {
    const lengths = [];
    let last = await frame();
    for (const end = last + time; last < end;) {
      const now = await frame();
      lengths.push(now - last);
      last = now;
    }
    return lengths.sort((a, b) => a - b);
  };

  const longTasks = [];
  new PerformanceObserver((list) => longTasks.push(...list.getEntries())).observe({ type: 'longtask' });
  performance.setResourceTimingBufferSize(2000);

  window.bench = { frame, until, isSeen, isInViewport, firstText, viewportComplete, afterTap, frameLengths, longTasks };
}

// Runs in the page ahead of the app: watched from outside, every look would cost a message to the slowed processor.
{
  const frame = () => new Promise(requestAnimationFrame);

  /** The moment of the first frame in which the test holds. */
  const until = async (test) => {
    const limit = performance.now() + 60_000;
    while (!test()) {
      if (performance.now() > limit) throw new Error('Nothing came');
      await frame();
    }
    return performance.now();
  };

  const isSeen = (element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  };
  const isInWindow = (element) => {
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

  const isMissed = ({ family, status }) =>
    status === 'loading' &&
    someText((_, element) => isInWindow(element) && getComputedStyle(element).fontFamily.includes(family));

  // Placeholders and spinners are what moves without an end.
  const isWaiting = ({ effect }) => effect.getTiming().iterations === Infinity && isInWindow(effect.target);
  const pictures = new WeakSet();
  // A picture may come and load between two frames, as a banner does that had no placeholder.
  const arePicturesThere = () => {
    const shown = [...document.images].filter(isInWindow);
    const wereThere = shown.every((image) => image.complete && pictures.has(image));
    shown.forEach((image) => pictures.add(image));
    return wereThere;
  };
  const isWhole = () =>
    document.querySelector('[role="main"] img') &&
    !document.getAnimations().some(isWaiting) &&
    arePicturesThere() &&
    (document.fonts.status === 'loaded' || ![...document.fonts].some(isMissed));

  /** From when on the window shows no placeholder and lacks no picture or font, and stays so for a second. */
  const wholeWindow = async () => {
    await firstText;
    for (;;) {
      const since = await until(isWhole);
      let hasHeld = true;
      await until(() => !(hasHeld = isWhole()) || performance.now() > since + 1000);
      if (hasHeld) return since;
    }
  };

  /** How long after the next tap the test holds. */
  const afterTap = async (test) => {
    let tapped;
    addEventListener('click', ({ timeStamp }) => (tapped = timeStamp), { capture: true, once: true });
    return (await until(() => tapped && test())) - tapped;
  };

  /** Of the frames of this time, the shortest first. */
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

  window.bench = { frame, until, isSeen, isInWindow, firstText, wholeWindow, afterTap, frameLengths, longTasks };
}

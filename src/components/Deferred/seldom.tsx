import { useEffect, useState, type ComponentType } from 'react';

/** A part of the frame that hardly ever shows: its code comes when it first should, and nothing holds its place. */
export function seldom<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;

  return function Seldom(props: Props) {
    const [Part, setPart] = useState(() => Loaded);
    useEffect(() => {
      if (Loaded) return;
      load().then(
        (part) => {
          Loaded = part;
          setPart(() => part);
        },
        // The next time is another try.
        () => {},
      );
    }, []);
    return Part ? <Part {...props} /> : null;
  };
}

import { useEffect, useState, type ComponentType } from 'react';

/** A part of the frame that seldom shows: its code comes when it first should, and nothing holds its place. */
export function seldom<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded ??= await load();
  };

  function Seldom(props: Props) {
    // In the state, because a change of the variable alone draws nothing.
    const [Part, setPart] = useState(() => loaded);
    // After a failed download the next change is another try.
    useEffect(() => {
      if (!Part)
        preload().then(
          () => setPart(() => loaded),
          () => {},
        );
    });
    return Part ? <Part {...props} /> : null;
  }
  return Object.assign(Seldom, { preload });
}

import { useEffect, useState, type ComponentType } from 'react';
import { Layer } from '@/components/Layer/Layer';
import { release } from '@/platform/release';
import { translate } from '@/translations';
import { NewRelease } from './NewRelease';

/** A part whose code is fetched when it first shows. Until then nothing holds its place. */
export function deferredPart<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded ??= await load();
  };

  function DeferredPart(props: Props) {
    // In the state, because a change of the variable alone draws nothing.
    const [Part, setPart] = useState(() => loaded);
    const [isReplaced, setIsReplaced] = useState(false);
    // No dependencies: after a failed download, the next render tries again.
    useEffect(() => {
      if (!Part && !isReplaced)
        preload().then(
          () => setPart(() => loaded),
          async () => setIsReplaced(await release.isReplaced()),
        );
    });
    if (isReplaced) {
      return (
        <Layer label={translate('error.new_release')} onBack={release.reload}>
          <NewRelease />
        </Layer>
      );
    }
    return Part ? <Part {...props} /> : null;
  }
  return Object.assign(DeferredPart, { preload });
}

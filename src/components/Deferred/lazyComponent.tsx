import { useEffect, useState, type ComponentType } from 'react';
import { Layer } from '@/components/Layer/Layer';
import { release } from '@/platform/release';
import { translate } from '@/translations';
import { NewRelease } from './NewRelease';

/** A component whose code is loaded when it first renders. Until then it takes up no room. */
export function lazyComponent<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded ??= await load();
  };

  function DeferredPart(props: Props) {
    // In state, because changing the variable alone re-renders nothing.
    const [Part, setPart] = useState(() => loaded);
    const [hasNewerRelease, setIsReplaced] = useState(false);
    // No dependencies: after a failed download, the next render tries again.
    useEffect(() => {
      if (!Part && !hasNewerRelease)
        preload().then(
          () => setPart(() => loaded),
          async () => setIsReplaced(await release.hasNewerRelease()),
        );
    });
    if (hasNewerRelease) {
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

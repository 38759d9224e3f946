import { useEffect, useState, type ComponentType } from 'react';
import { Layer } from '@/components/Layer/Layer';
import { release } from '@/platform/release';
import { translate } from '@/translations';
import { NewRelease } from './NewRelease';

/** Returns a component whose code is loaded when it first renders. Until then it takes up no room. */
export function lazyComponent<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded ??= await load();
  };

  function LazyComponent(props: Props) {
    // In state as well, because changing the variable alone re-renders nothing.
    const [Component, setComponent] = useState(() => loaded);
    const [hasNewerRelease, setHasNewerRelease] = useState(false);
    // No dependencies: after a failed download, the next render tries again.
    useEffect(() => {
      if (!Component && !hasNewerRelease)
        preload().then(
          () => setComponent(() => loaded),
          async () => setHasNewerRelease(await release.hasNewerRelease()),
        );
    });
    if (hasNewerRelease) {
      return (
        <Layer label={translate('error.new_release')} onBack={release.reload}>
          <NewRelease />
        </Layer>
      );
    }
    return Component ? <Component {...props} /> : null;
  }
  return Object.assign(LazyComponent, { preload });
}

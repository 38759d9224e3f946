import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { AppUpdateType } from '@/api/enums.generated';
import { appUpdate } from '@/platform/appUpdate';
import { useConnection } from '@/state/connection/ConnectionContext';
import type { TranslationKey } from '@/translations';

export interface ForcedUpdate {
  hasUpdate: boolean;
  /** Why the app store couldn't update the app. */
  error: TranslationKey | '';
}

const noUpdate: ForcedUpdate = { hasUpdate: false, error: '' };

function reasonOf(error: unknown): TranslationKey {
  const text = String(error);
  if (text.includes('low disk space')) return 'screen.update.error.storage';
  if (text.includes('low battery')) return 'screen.update.error.baterry';
  return 'screen.update.error.generic';
}

/** Updates the app from the app store if the retailer wants that. Returns the state of a forced update. */
export function useCheckAppUpdates(updateType: AppUpdateType = AppUpdateType.NO_RECOMMENDED): ForcedUpdate {
  const { isOnline } = useConnection();
  const [forced, setForced] = useState(noUpdate);
  const startedType = useRef<AppUpdateType>(null);
  const isForced = updateType === AppUpdateType.FORCED;

  const check = useEffectEvent(async (): Promise<ForcedUpdate> => {
    let hasUpdate = false;
    try {
      hasUpdate = await appUpdate.isAvailable();
      if (!hasUpdate) return noUpdate;
      // Only once, because coming back from the app store runs this check again.
      if (startedType.current !== updateType) {
        await appUpdate.start({ isForced });
        startedType.current = updateType;
      }
      return { hasUpdate, error: '' };
    } catch (error) {
      // A failed check proves nothing: the app may be up to date.
      return hasUpdate ? { hasUpdate, error: reasonOf(error) } : forced;
    }
  });

  useEffect(() => {
    if (!isOnline || updateType === AppUpdateType.NO_RECOMMENDED) return;
    const runCheck = () => void check().then(setForced);
    runCheck();
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && runCheck());
    return () => subscription.remove();
  }, [isOnline, updateType]);

  return isForced ? forced : noUpdate;
}

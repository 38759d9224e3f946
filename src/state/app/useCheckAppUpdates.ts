import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { AppUpdateType } from '@/api/enums.generated';
import { storeUpdate } from '@/platform/storeUpdate';
import { useConnection } from '@/state/connection/ConnectionContext';
import type { TranslationKey } from '@/translations';

export interface ForcedUpdate {
  hasUpdate: boolean;
  /** Why the store couldn't update the app. */
  error: TranslationKey | '';
}

const nothing: ForcedUpdate = { hasUpdate: false, error: '' };

function reasonOf(error: unknown): TranslationKey {
  const text = String(error);
  if (text.includes('low disk space')) return 'screen.update.error.storage';
  if (text.includes('low battery')) return 'screen.update.error.baterry';
  return 'screen.update.error.generic';
}

/** Lets the store update the app where the retailer asks for it, and tells what holds a forced update up. */
export function useCheckAppUpdates(updateType: AppUpdateType = AppUpdateType.NO_RECOMMENDED): ForcedUpdate {
  const { isOnline } = useConnection();
  const [forced, setForced] = useState(nothing);
  const started = useRef<AppUpdateType>(null);
  const isForced = updateType === AppUpdateType.FORCED;

  const check = useEffectEvent(async (): Promise<ForcedUpdate> => {
    let hasUpdate = false;
    try {
      hasUpdate = await storeUpdate.isDue();
      if (!hasUpdate) return nothing;
      // Only once, because coming back from the store's own screen runs this check again.
      if (started.current !== updateType) {
        await storeUpdate.start({ isForced });
        started.current = updateType;
      }
      return { hasUpdate, error: '' };
    } catch (error) {
      // A check that got lost says nothing: the app may well be the newest.
      return hasUpdate ? { hasUpdate, error: reasonOf(error) } : forced;
    }
  });

  useEffect(() => {
    if (!isOnline || updateType === AppUpdateType.NO_RECOMMENDED) return;
    const look = () => void check().then(setForced);
    look();
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && look());
    return () => subscription.remove();
  }, [isOnline, updateType]);

  return isForced ? forced : nothing;
}

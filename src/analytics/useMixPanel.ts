/*
 * Gives components a function that sends an event to Mixpanel together with the current shopper,
 * app type, platform and favourite store and unit. These come from the app and consumer contexts
 * at each render, so a sender kept from an earlier render reports the values of that time.
 */
import { useState } from 'react';
import { analytics } from '@/platform/analytics';
import type { Properties } from '@/platform/analytics/types';
import { device } from '@/platform/device';
import { useApp } from '@/state/app/AppContext';
import type { Configuration } from '@/state/app/appType';
import { useConsumer, type Consumer } from '@/state/consumer/ConsumerContext';
import { readTag } from '@/utils/readTag';
import { EPlatform, ETypeApp, type EEventName } from './events';

/**
 * With both flags set the result is PHYGITAL, with one of them CLUB or ECOMMERCE. With neither, or
 * before there is a configuration, it is null.
 */
function reportedAppType(configuration: Configuration | null) {
  const { club_active, ecommerce_active } = configuration ?? {};
  if (club_active) return ecommerce_active ? ETypeApp.PHYGITAL : ETypeApp.CLUB;
  return ecommerce_active ? ETypeApp.ECOMMERCE : null;
}

const platforms = { ios: EPlatform.IOS, android: EPlatform.ANDROID };

/**
 * Missing fields become empty strings, so a logged-in shopper's record has all five keys even if
 * the consumer data is null.
 */
const userOf = ({ email, id, name, gender, phone }: Partial<Consumer>) => ({
  email: email ?? '',
  id: id ?? '',
  name: name ?? '',
  gender: gender ?? '',
  phone: phone ?? '',
});

/**
 * Properties may stand beside `eventName` or inside `args`.
 */
type Event = Properties & { eventName: EEventName; args?: Properties };

/** Sends events to Mixpanel; does nothing in a build without its key. */
export function useMixPanel() {
  const { configuration, company } = useApp();
  const { isLoggedIn, consumerData, favoriteStore, favoriteUnit } = useConsumer();
  // The initializer function makes `useState` read the tag once per mounted component, not at each
  // render.
  const [key] = useState(() => readTag('MIX_PANEL_KEY'));

  const sendEventToMixPanel = ({ eventName, args, ...rest }: Event) => {
    if (!key) return;
    // Later spreads win: `args` can replace a common property such as Domain, and a property given
    // beside `args` replaces one of the same name within it.
    analytics.trackEvent(key, eventName, {
      AccountID: readTag('ACCOUNT_ID'),
      User: isLoggedIn ? userOf(consumerData ?? {}) : {},
      AppType: reportedAppType(configuration),
      Platform: device.os ? platforms[device.os] : EPlatform.WEB,
      Domain: company?.domain,
      EcommerceStoreName: favoriteStore?.name,
      EcommerceStoreID: favoriteStore?.ecommerceId,
      ClubUnitName: favoriteUnit?.name,
      ClubUnitID: favoriteUnit?._id,
      LoggedIn: isLoggedIn,
      ...args,
      ...rest,
    });
  };
  return { sendEventToMixPanel };
}

import { useState } from 'react';
import { crashReports } from '@/platform/crashReports';
import type { CrashEvent, CrashHint } from '@/platform/crashReports/types';
import { device } from '@/platform/device';
import { readTag } from '@/utils/readTag';

/** Screens that show passwords, tax numbers or cards: crash reports from them include no screenshot. */
const privateScreens = new Set([
  'auth',
  'register',
  'change_password',
  'my_profile',
  'checkout_payment_method',
  'checkout_summary',
  'pix',
  'loyalty_card',
  'contact_us',
  'work_us',
  // A partner's page may ask for anything.
  'external_site',
]);
let currentScreen = '';

export const setCurrentScreen = (name: string) => {
  // Any screen may also be a tab.
  currentScreen = name.replace('tab_', '');
};

function prepareReport<Event extends CrashEvent>(event: Event, hint: CrashHint): Event | null {
  if (event.exception?.values?.[0]?.type === 'FetchError') return null;
  if (privateScreens.has(currentScreen)) {
    hint.attachments = hint.attachments?.filter(({ filename }) => !/^(screenshot|view-hierarchy)/.test(filename));
  }
  return event;
}

/** Sets up crash reports once, as the root first renders: before any screen exists. */
export function useSentry() {
  useState(() => {
    const isIos = device.os === 'ios';
    const version = readTag(isIos ? 'APP_VERSION_CODE_IOS' : 'APP_VERSION_CODE_ANDROID');
    const build = readTag(isIos ? 'APP_BUILD_CODE_IOS' : 'APP_BUILD_CODE_ANDROID');
    crashReports.start({
      dsn: readTag('SENTRY_DSN') ?? '',
      release: `v${isIos ? version : build}`,
      ignoreErrors: ['Network request failed', 'Failed to fetch', 'NetworkError'],
      tracesSampleRate: 0.3,
      tags: {
        app_name: readTag('APP_NAME'),
        app_version: version,
        app_bundle: readTag(isIos ? 'APP_BUNDLE_ID_IOS' : 'APP_BUNDLE_ID_ANDROID'),
        app_build: build,
      },
      beforeSend: prepareReport,
    });
  });
}

export const captureError = (error: unknown) => crashReports.capture(error);

/*
 * Builds the variables of the two tracking mutations, one for opened screens and one for clicks.
 * Both builders share the part that describes the phone and the app, and pass in their own system
 * and version, because the two formats differ. Nothing is sent from here: the hooks that report
 * screens and clicks call the builders and hand the result to their mutation.
 */
import { OS, TrackedActivity, type ClickTargetType } from '@/api/enums.generated';
import type {
  StoreFragment,
  TrackUserClickMutationVariables,
  TrackUserMutationVariables,
  UnitFragment,
} from '@/api/types.generated';
import { deviceId } from '@/client/deviceId';
import { device } from '@/platform/device';
import { readTag } from '@/utils/readTag';
import { toServerTime } from '@/utils/toServerTime';

const isAndroid = device.os === 'android';

/**
 * Runs anew for each record, so the device id and the CodePush tag are read when the record is
 * built.
 */
const userTrackingInfo = (osAndAppVersion: { os: OS; app_store_version: string }) => ({
  activity: TrackedActivity.ACTIVE,
  imei: deviceId(),
  model: device.model,
  os_version: device.osVersion,
  app_codepush_version: readTag(isAndroid ? 'CODE_PUSH_ANDROID' : 'CODE_PUSH_IOS') ?? '',
  ...osAndAppVersion,
});

/**
 * Joins the version and build tags of the platform, so '120' and '7' give '120/7'. A null or
 * undefined tag leaves its side of the slash empty. `map` also passes an index to `readTag`, which
 * matters if that function ever gains a second parameter.
 */
const buildVersion = () =>
  (isAndroid ? ['APP_VERSION_CODE_ANDROID', 'APP_BUILD_CODE_ANDROID'] : ['APP_VERSION_CODE_IOS', 'APP_BUILD_CODE_IOS'])
    .map(readTag)
    .join('/');

// The back end expects time, unit, system and version in different formats for screens and for clicks.

export const screenRecord = (screen: string, time: number, unit?: UnitFragment | null): TrackUserMutationVariables => ({
  screen,
  generalTrackingInfo: {
    timestamp: toServerTime(time),
    unitId: unit?.id_erp ?? 'none',
  },
  userTrackingInfo: userTrackingInfo({ os: isAndroid ? OS.ANDROID : OS.IOS, app_store_version: buildVersion() }),
});

export interface Click {
  clickTargetId: string;
  clickTargetType: ClickTargetType;
}

/**
 * Takes the store's id first, then the unit's `_id`; a screen record uses the unit's `id_erp`
 * instead.
 */
export const clickRecord = (
  { clickTargetId, clickTargetType }: Click,
  { store, unit }: { store?: StoreFragment; unit?: UnitFragment | null },
): TrackUserClickMutationVariables => ({
  userClickInfo: { click_target_id: clickTargetId, click_target_type: clickTargetType },
  generalTrackingInfo: { timestamp: String(Date.now()), unitId: store?.id ?? unit?._id ?? '' },
  userTrackingInfo: userTrackingInfo({
    os: device.os === 'ios' ? OS.IOS : OS.ANDROID,
    app_store_version: device.appVersion,
  }),
});

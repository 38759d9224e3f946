import { device } from '@/platform/device';
import { readTag } from '@/utils/readTag';

/** The version that the back end compares and the settings show: on Android, the build number. */
export const appVersion = () => readTag(device.os === 'ios' ? 'APP_VERSION_CODE_IOS' : 'APP_BUILD_CODE_ANDROID') ?? '';

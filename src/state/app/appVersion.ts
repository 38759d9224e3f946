import { device } from '@/platform/device';
import { readTag } from '@/utils/readTag';

/** As the back end compares it and the settings show it: on Android that's the number of the build. */
export const appVersion = () => readTag(device.os === 'ios' ? 'APP_VERSION_CODE_IOS' : 'APP_BUILD_CODE_ANDROID') ?? '';

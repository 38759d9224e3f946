import { View } from 'react-native';
import { MenuButtonIconType } from '@/api/enums.generated';
import { AwesomeIcon, type AwesomeIconProps } from '@/components/AwesomeIcon/AwesomeIcon';
import { Image } from '@/components/Image/Image';
import { iconPictures } from '@/resources/images/iconPictures';
import type { RawColor } from '@/theme';
import type { MenuButton } from './router/menu';

interface MenuIconProps extends Pick<MenuButton, 'icon' | 'iconType'> {
  color?: RawColor;
  /** The size of a glyph. */
  size: AwesomeIconProps['size'];
  /** The size of one of the app's own pictures. */
  pictureSize: number;
}

/** A menu button's icon. An unknown one leaves its space empty, so that the labels stay aligned. */
export function MenuIcon({ icon, iconType, color, size, pictureSize }: MenuIconProps) {
  if (iconType === MenuButtonIconType.EXTERNAL) return <AwesomeIcon icon={icon ?? ''} size={size} color={color} />;
  if (!Object.hasOwn(iconPictures, icon ?? '')) return <View style={{ width: pictureSize }} />;
  const source = iconPictures[icon as keyof typeof iconPictures];
  return <Image alt="" source={source} resizeMode="contain" size={pictureSize} style={{ tintColor: color }} />;
}

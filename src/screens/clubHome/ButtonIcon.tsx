import { MenuButtonIconType } from '@/api';
import type { AppMenuButtonsQuery } from '@/api/types.generated';
import { AwesomeIcon, type AwesomeIconProps } from '@/components/AwesomeIcon/AwesomeIcon';
import { Image } from '@/components/Image/Image';
import { iconPictures } from '@/resources/images/iconPictures';
import type { RawColor } from '@/theme';

export type MenuButton = NonNullable<AppMenuButtonsQuery['appMenuButtons']>[number];

interface ButtonIconProps extends Pick<MenuButton, 'icon' | 'iconType'> {
  color?: RawColor;
  /** For a font icon. */
  size: AwesomeIconProps['size'];
  /** For one of the app's own pictures. */
  pictureSize: number;
}

/** The icon that the back end names: one of the app's own pictures, or else a font icon. */
export function ButtonIcon({ icon, iconType, color, size, pictureSize }: ButtonIconProps) {
  const name = icon ?? '';
  if (iconType !== MenuButtonIconType.INTERNAL || !Object.hasOwn(iconPictures, name)) {
    return <AwesomeIcon icon={name} size={size} color={color} />;
  }
  const source = iconPictures[name as keyof typeof iconPictures];
  return <Image alt="" source={source} resizeMode="contain" size={pictureSize} style={{ tintColor: color }} />;
}

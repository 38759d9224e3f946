import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { Text, type TextProps } from '@/components/Text/Text';
import { translate } from '@/translations';

export interface ModalHeaderProps {
  /** A translation key, or a text that is already translated. */
  title?: string;
  titleColor?: TextProps['color'];
  titleAlign?: TextProps['textAlign'];
  /** A whole sentence needs a smaller one to fit into the three lines. */
  titleSize?: TextProps['fontSize'];
  onClose?: () => void;
  isClosable?: boolean;
}

/** Title and close button at the top of a sheet. */
export function ModalHeader({
  title,
  titleColor,
  titleAlign = 'left',
  titleSize = '3xl',
  onClose,
  isClosable = true,
}: ModalHeaderProps) {
  return (
    <Container
      flexDirection="row"
      alignItems="flex-start"
      gap="t2"
      mx="t5"
      pb="t1"
      minHeight={title || isClosable ? 36 : 0}
      borderBottomWidth={title ? 1 : 0}
      borderColor="gray.200"
    >
      <Container flex={1}>
        {title ? (
          <Text
            role="heading"
            allowFontScaling={false}
            numberOfLines={3}
            fontSize={titleSize}
            fontWeight="600"
            minHeight={30}
            mt="t1/2"
            color={titleColor}
            textAlign={titleAlign}
          >
            {title}
          </Text>
        ) : null}
      </Container>
      {isClosable && (
        <IconButton
          iconName="x"
          testID="close"
          accessibilityLabel={translate('component.button.close')}
          size={32}
          onPress={onClose}
        />
      )}
    </Container>
  );
}

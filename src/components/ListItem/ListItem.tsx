/*
 * Builds a row from a touchable area around a busy state, which holds the texts and whatever
 * stands beside them. Without `onPress` the row has no button role and a `tabIndex` of -1. Other
 * props go on to Touchable and can override those defaults, but not `disabled` or `onPress`, which
 * are set after them.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Busy } from '@/components/Busy/Busy';
import { Container } from '@/components/Container/Container';
import { Text, type TextProps } from '@/components/Text/Text';
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable';
import { keyFromData, translate } from '@/translations';

export type ListItemProps = Omit<TouchableProps, 'accessibilityLabel'> & {
  /**
   * If it's missing, a label is set only while the row loads, from the title, which is translated
   * unless `raw` is set.
   */
  accessibilityLabel?: string;
  title: string;
  /**
   * Applied after the row's own text props, so these win, even over `raw` and the dimmed opacity.
   */
  titleProps?: Partial<TextProps>;
  subtitle?: string;
  subtitleProps?: Partial<TextProps>;
  /** Shows title and subtitle as they are, not as translation keys. */
  raw?: boolean;
  PrefixComponent?: ReactNode;
  SuffixComponent?: ReactNode;
  loading?: boolean;
  /**
   * Blocks presses in the row's own handler and sets `aria-disabled`. Touchable's `disabled` is
   * set for `loading` alone.
   */
  disabled?: boolean;
};

/** A pressable row with a title and a subtitle, and optionally something before and after them. */
export function ListItem({
  title,
  titleProps,
  subtitle,
  subtitleProps,
  raw,
  PrefixComponent,
  SuffixComponent,
  children,
  justifyContent,
  loading = false,
  disabled = false,
  accessibilityLabel,
  onPress,
  ...props
}: ListItemProps) {
  // Dims the title and the subtitle only. The parts before and after them, and the children, keep
  // their opacity.
  const opacity = disabled ? 0.3 : undefined;
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel ?? (loading ? (raw ? title : translate(keyFromData(title))) : undefined)}
      accessibilityRole={onPress ? 'button' : undefined}
      tabIndex={onPress ? 0 : -1}
      aria-busy={loading}
      aria-disabled={disabled || loading}
      minHeight={44}
      justifyContent="center"
      {...props}
      // On phones, `false` would override `aria-disabled`.
      disabled={loading || undefined}
      onPress={(event) => !disabled && onPress?.(event)}
    >
      <Busy busy={loading} color="client.primary.backgroundColor" style={[styles.row, { justifyContent }]}>
        {PrefixComponent && <Container mr="t5/2">{PrefixComponent}</Container>}
        <Container flex={justifyContent ? undefined : 1}>
          <Text raw={raw} fontSize="lg" fontWeight="600" opacity={opacity} {...titleProps}>
            {title}
          </Text>
          {subtitle && (
            <Text raw={raw} fontWeight="500" color="gray.600" opacity={opacity} {...subtitleProps}>
              {subtitle}
            </Text>
          )}
          {children}
        </Container>
        {SuffixComponent && <Container ml="t5/2">{SuffixComponent}</Container>}
      </Busy>
    </Touchable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

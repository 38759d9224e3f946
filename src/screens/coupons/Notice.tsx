import { useEffect, useState, type ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { ModalPage } from '@/components/ModalScreen/ModalPage';
import { Text } from '@/components/Text/Text';
import type { TranslationKey } from '@/translations';
import { LoadingSpinner } from './LoadingSpinner';
import { RoundedIcon, type RoundedIconProps } from './RoundedIcon';

interface NoticeProps {
  /** By default, a spinner. */
  icon?: RoundedIconProps;
  title?: TranslationKey;
  /** Larger text above the lines. */
  lead?: TranslationKey;
  lines?: TranslationKey[];
  /** An input below the text. */
  field?: ReactNode;
  /** The buttons at the bottom. */
  children?: ReactNode;
}

/** One step of a coupon's modal: an icon, an explanation and the buttons to continue. */
export const Notice = ({ icon, title, lead, lines = [], field, children }: NoticeProps) => (
  <ModalPage controls={children}>
    <Container flexGrow={1} alignItems="center" justifyContent="center" gap="t3" aria-live="polite">
      {icon ? <RoundedIcon {...icon} /> : <LoadingSpinner />}
      {title && (
        <Text role="heading" mt="t3" fontSize="2xl" fontWeight="600" textAlign="center">
          {title}
        </Text>
      )}
      {lead && (
        <Text fontSize="lg" textAlign="center">
          {lead}
        </Text>
      )}
      {lines.map((line) => (
        <Text key={line} fontSize="md" color="gray.600" textAlign="center">
          {line}
        </Text>
      ))}
      {field}
    </Container>
  </ModalPage>
);

/**
 * The buttons ignore presses for this many ms: the second tap of a double tap isn't meant for the button that has just
 * appeared under the finger.
 */
const DOUBLE_TAP = 500;

/** A step that asks for confirmation. */
export function ConfirmationNotice({ children, ...props }: Omit<NoticeProps, 'icon' | 'field'>) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Notice {...props} icon={{ icon: 'exclamation', color: 'warning.color' }}>
      <Container gap="t3" style={{ pointerEvents: isReady ? 'auto' : 'none' }}>
        {children}
      </Container>
    </Notice>
  );
}

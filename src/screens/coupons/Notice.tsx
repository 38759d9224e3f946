import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { ModalPage } from '@/components/ModalScreen/ModalPage';
import { Text } from '@/components/Text/Text';
import type { TranslationKey } from '@/translations';
import { LoadingSpinner } from './LoadingSpinner';
import { RoundedIcon, type RoundedIconProps } from './RoundedIcon';

interface NoticeProps {
  /** Without one, a spinner. */
  icon?: RoundedIconProps;
  title?: TranslationKey;
  /** Stands out above the lines. */
  lead?: TranslationKey;
  lines?: TranslationKey[];
  /** What to fill in. */
  field?: ReactNode;
  /** The ways on. */
  children?: ReactNode;
}

/** One step of a coupon's modal: a picture, what it means and what can be done. */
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

/*
 * Asks the shopper to confirm or cancel a logout, and shows a spinner instead of the question
 * while the logout runs. It keeps no state of its own: the parent owns both flags and changes them
 * in answer to the callbacks.
 */
import { ActivityIndicator } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';

interface LogoutBottomSheetProps {
  open: boolean;
  /**
   * While this is true the buttons aren't rendered, so a second press can't start another logout.
   */
  isLoading: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/**
 * The minimum height keeps the sheet from collapsing to the spinner's size when the question gives
 * way to it.
 */
export const LogoutBottomSheet = ({ open, isLoading, onCancel, onConfirm }: LogoutBottomSheetProps) => (
  <BottomSheetNew open={open} isClosable={false} title="component.logout_bottom_sheet.exit">
    <Container alignItems="center" justifyContent="center" gap="t5" minHeight={156}>
      {isLoading ? (
        <ActivityIndicator aria-label={translate('accessibility.loading')} size="large" />
      ) : (
        <>
          <AwesomeIcon icon="triangle-exclamation" size="5xl" color="danger.color" />
          <Text textAlign="center" fontSize="md">
            component.logout_bottom_sheet.title
          </Text>
          <Container flexDirection="row" alignSelf="stretch" gap="t3">
            <Button flex={1} variant="cancel" onPress={onCancel}>
              component.logout_bottom_sheet.cancel
            </Button>
            <Button flex={1} variant="primary" onPress={onConfirm}>
              component.logout_bottom_sheet.confirm
            </Button>
          </Container>
        </>
      )}
    </Container>
  </BottomSheetNew>
);

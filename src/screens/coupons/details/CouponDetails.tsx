/*
 * Leads a shopper through activating or deactivating one coupon, a full page per step.
 * `CouponDetails` decides whether there's a session and when to start afresh; `CouponSteps` maps
 * the state from `useCouponActivation` to a page and wires the buttons to its actions. The pages
 * change no state themselves: a press calls an action, the hook moves on, and the switch picks the
 * next page.
 */
import { Button } from '@/components/Button/Button';
import { ModalPage } from '@/components/ModalScreen/ModalPage';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { useNavigator } from '@/hooks/useNavigator';
import { useResetKey } from '@/hooks/useResetKey';
import { iconPictures } from '@/resources/images/iconPictures';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { ConfirmationNotice, Notice } from '../Notice';
import { Conditions } from './Conditions';
import { useCouponActivation } from './useCouponActivation';

export function CouponDetails() {
  useModalHeader();
  const { isLoggedIn } = useConsumer();
  // As a `key`, it remounts the steps when another coupon is opened. Otherwise the previous
  // coupon's step would remain, since the hook reads `inactivation` just for its initial state.
  const resetKey = useResetKey();
  // A session may end while the coupon is open: then there's nothing left to show, or to wait for.
  return isLoggedIn ? <CouponSteps key={resetKey} /> : <NotLoggedIn type="screen" />;
}

function CouponSteps() {
  const { params, back, navigateHome } = useNavigator<'coupon_details'>();
  // A param that was parsed from a browser's URL is a string.
  const activation = useCouponActivation(params.id ?? '', String(params.inactivation) === 'true');
  const { state, coupon, activate, deactivate } = activation;
  // Shared by the two final steps that end without an active coupon.
  const toWallet = (
    <Button variant="cancel" onPress={back}>
      screen.coupon_details.go_to_wallet_btn
    </Button>
  );

  // Every state returns a page, so the switch needs no default.
  switch (state) {
    case 'Loading':
      return <Notice />;
    // Without a coupon, loading has either failed or found nothing; both offer a retry.
    case 'Idle':
      if (coupon) return <Conditions coupon={coupon} onActivate={activation.askToActivate} onDeactivate={deactivate} />;
      return (
        <ModalPage>
          <TryAgain onPress={activation.retry} />
        </ModalPage>
      );
    // Reached when another coupon is active. Declining returns to the conditions.
    case 'ChangeRequested':
      return (
        <ConfirmationNotice
          title="screen.coupon_details.change_requested.title"
          lines={['screen.coupon_details.change_requested.body_1', 'screen.coupon_details.change_requested.body_2']}
        >
          <Button onPress={activate}>screen.coupon_details.change_requested.continue_btn</Button>
          <Button variant="cancel" onPress={activation.keepActiveCoupon}>
            screen.coupon_details.change_requested.negative_btn
          </Button>
        </ConfirmationNotice>
      );
    // Lasts until a poll reports the change, not just until the mutation responds. It has no
    // buttons, as there's nothing to choose meanwhile.
    case 'Submitting':
      return (
        <Notice title="screen.coupon_details.submitting.title" lines={['screen.coupon_details.submitting.body']} />
      );
    case 'Success':
      return (
        <Notice
          icon={{ icon: 'check', color: 'success.color' }}
          title="screen.coupon_details.success.title"
          lines={['screen.coupon_details.success.body']}
        >
          <Button variant="cancel" onPress={navigateHome}>
            screen.coupon_details.success.home_btn
          </Button>
        </Notice>
      );
    // The first step when the route asks for a deactivation. It needs just the id, so it works
    // before the details have loaded, and declining leaves the screen instead of showing the
    // conditions.
    case 'ConfirmInactivation':
      return (
        <ConfirmationNotice
          title="screen.coupon_details.confirm_inactivation.title"
          lines={['screen.coupon_details.confirm_inactivation.body']}
        >
          <Button onPress={deactivate}>screen.coupon_details.confirm_inactivation.continue_btn</Button>
          <Button variant="cancel" onPress={back}>
            screen.coupon_details.confirm_inactivation.negative_btn
          </Button>
        </ConfirmationNotice>
      );
    // Shown from the press on, before the back end has answered, so a refusal can still turn it
    // into `Fail`. It also appears when a poll finds that the coupon was redeemed, which selects
    // the `used` text.
    case 'Inactivated':
      return (
        <Notice
          icon={{ source: iconPictures.coupon, color: 'danger.color', iconColor: 'gray.500', showNegative: true }}
          title="screen.coupon_details.inactivated.title"
          lines={[`screen.coupon_details.inactivated.${activation.isUsed ? 'used' : 'body'}`]}
        >
          {toWallet}
        </Notice>
      );
    // For definite refusals. A lost outcome returns to the earlier step instead.
    case 'Fail':
      return (
        <Notice
          icon={{ source: iconPictures.coupon_broken, color: 'danger.color' }}
          title="screen.coupon_details.fail.title"
          lines={['screen.coupon_details.fail.body']}
        >
          {toWallet}
        </Notice>
      );
  }
}

/*
 * Loads the slides, turns them into steps and provides them with the actions of the final buttons.
 * An action first saves the chosen shop type and then navigates. The online way either opens the
 * delivery screen or, if the company skips it, selects the first store and goes to the home tab.
 * Which sides the app has comes from its configuration.
 */
import type { ReactNode } from 'react';
import { CartDeliveryType, useGetAllStoresLazyQuery, useTutorialQuery } from '@/api';
import type { TutorialQuery } from '@/api/types.generated';
import { cacheAccess } from '@/client/cache';
import { SHOP_TYPE_QUERY, TUTORIAL_DONE_QUERY } from '@/client/local/documents';
import { ShopTypes } from '@/client/local/LocalState';
import type { Step } from '@/components/Swiper/SwiperProvider';
import { useNavigator } from '@/hooks/useNavigator';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import { isClubActive, isShopActive } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { ChooseAction } from './ChooseAction';
import { TutorialContext } from './TutorialContext';

/** The last step has the final buttons. Without any steps, they show alone. */
function stepsOf(slides: TutorialQuery['tutorial'] = []): Step[] {
  // The default value covers undefined alone, so null and an empty list are caught here. The
  // result has at least one step, and the buttons therefore have a place.
  const slidesOrBlank = slides?.length ? slides : [{ title: '', text: '', image: null }];
  // With three slides, index 2 gets the buttons and the other two get `false`, which renders
  // nothing.
  return slidesOrBlank.map(({ title, text, image }, index) => ({
    title: title ?? '',
    text: text ?? '',
    image,
    addInContent: index === slidesOrBlank.length - 1 && <ChooseAction />,
  }));
}

/**
 * Both ways out of the first start pass through here. A later visit goes back without writing
 * anything.
 */
const saveShopType = (shopType: ShopTypes) => {
  cacheAccess.writeQuery(TUTORIAL_DONE_QUERY, { tutorialDone: true });
  cacheAccess.writeQuery(SHOP_TYPE_QUERY, { shopType });
};

export function TutorialProvider({ children }: { children: ReactNode }) {
  const { params, navigate, replace, back } = useNavigator<'how_app_works'>();
  const { company, configuration } = useApp();
  const { handleChangeFavoriteDeliveryType } = useConsumer();
  const { showUnexpectedError } = useSnackBar();
  const [, setStore] = useSelectedStore();
  const [fetchStores] = useGetAllStoresLazyQuery();

  const { data, loading } = useTutorialQuery({
    fetchPolicy: 'no-cache',
    // After a failure the final buttons show alone: late steps would replace them under the shopper's finger.
    isRetried: false,
    onError: showUnexpectedError,
  });
  // Empty while loading, and not the blank step: otherwise the final buttons would show and then
  // give way to the slides.
  const steps = loading ? [] : stepsOf(data?.tutorial);

  // Everything but an explicit false counts as the first start, a missing parameter too.
  const isFirstTime = params.firstTime !== false;
  const hasShop = isShopActive(configuration);
  const hasClub = isClubActive(configuration);

  const handleBuyInPlace = () => {
    saveShopType(ShopTypes.InPlace);
    navigate('select_store_new', { autoSelectStore: false, gestureEnabled: false });
  };

  // The second value is true during the run and becomes the loading state of the button.
  const [selectFirstStore, loadingOnline] = useSingleRun(async () => {
    const hasDelivery = company?.hasStoresWithDelivery;
    // An unknown `hasStoresWithDelivery` counts as none and gives pick-up.
    handleChangeFavoriteDeliveryType(hasDelivery ? CartDeliveryType.DELIVERY : CartDeliveryType.PICK_UP);
    const store = (await fetchStores()).data?.stores?.[0];
    // Without data or with an empty list the shopper stays on the tutorial and sees a message. The
    // shop type and the delivery type have been set by then; another press sets them again.
    if (!store) return showUnexpectedError();
    setStore(store.id);
    // The store has to be selected before the home tab opens. `replace` takes the tutorial off the
    // stack, so going back does not return to it.
    replace('tab_menu', { screen: 'tab_home' });
  });

  const handleBuyOnline = () => {
    saveShopType(ShopTypes.Ecommerce);
    if (company?.skipInitialStep) selectFirstStore();
    else navigate('delivery_mode', { isRedirecting: true, isInitialFlow: true });
  };

  // With both sides the first start shows two buttons that call their handlers directly, so the
  // order of the checks matters little there. With one side the shopper is taken to that side
  // without a choice.
  const handleFinishTutorial = () => {
    if (!isFirstTime) back();
    else if (hasShop) handleBuyOnline();
    else if (hasClub) handleBuyInPlace();
  };

  return (
    <TutorialContext
      value={{
        isFirstTime,
        steps,
        loading,
        loadingOnline,
        currentStepIndex: params.lastStep ? steps.length - 1 : 0,
        canChooseStoreType: hasShop && hasClub,
        handleBuyInPlace,
        handleBuyOnline,
        handleFinishTutorial,
      }}
    >
      {children}
    </TutorialContext>
  );
}

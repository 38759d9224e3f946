import type { Step } from '@/components/Swiper/SwiperProvider';
import { requiredContext } from '@/utils/requiredContext';

interface TutorialContextValue {
  /** The first start ends with a choice, a later visit with a back button. */
  isFirstTime: boolean;
  steps: Step[];
  loading: boolean;
  loadingOnline: boolean;
  currentStepIndex: number;
  canChooseStoreType: boolean;
  handleBuyInPlace: () => void;
  handleBuyOnline: () => void;
  handleFinishTutorial: () => void;
}

export const [TutorialContext, useTutorial] = requiredContext<TutorialContextValue>('TutorialProvider');

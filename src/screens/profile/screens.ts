export {
  ScreenPlaceholder as MyProfile,
  ScreenPlaceholder as ChangePassword,
} from '@/components/ScreenPlaceholder/ScreenPlaceholder';

/*
 * Draws Phosphor's waving hand in fixed violet, with the second tone at a quarter opacity.
 */
import { HandWavingIcon } from 'phosphor-react-native/src/icons/HandWaving';

/** Greets a new member. */
export function WelcomeIcon({ size }: { readonly size: number }) {
  return (
    <HandWavingIcon
      color="#B586FD"
      duotoneColor="#B586FD"
      duotoneOpacity={0.25}
      size={size}
      weight="duotone"
    />
  );
}

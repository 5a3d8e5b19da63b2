import { useRef, useState } from 'react';

import { checkForEmailTypo } from './checkForEmailTypo';

/** What is typed into the `CredentialFields` of a form. Typing redraws nothing. */
export function useCredentials(initialEmail: string, onChangeEmail?: (email: string) => void) {
  const typedRef = useRef({ email: initialEmail, password: '' });
  const [shown, setShown] = useState({ email: initialEmail, emailKey: 0 });

  function changeEmail(email: string) {
    typedRef.current = { ...typedRef.current, email };
    onChangeEmail?.(email);
  }

  return {
    read: () => typedRef.current,
    /** Asks about an address that looks mistyped; the one that the member chooses stands in the field from then on. */
    async checkEmail() {
      const corrected = await checkForEmailTypo(typedRef.current.email);
      if (!corrected) return;
      changeEmail(corrected);
      setShown(({ emailKey }) => ({ email: corrected, emailKey: emailKey + 1 }));
    },
    fieldProps: {
      initialEmail: shown.email,
      emailKey: shown.emailKey,
      onChangeEmail: changeEmail,
      onChangePassword(password: string) {
        typedRef.current = { ...typedRef.current, password };
      },
    },
  };
}

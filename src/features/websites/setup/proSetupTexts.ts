export const proSetupTexts = {
  addButtonToProfile: 'Add a button to your profile',
  checkOutYourWebsite: 'Check out your website',
  checkOutYourWebsiteDescription: 'We built it from your portfolio. Make it yours, or leave it as it is.',
  chooseAUsername: 'Choose a username',
  chooseYourUsername: 'Choose your username',
  customButtonDescription: 'It tells visitors what you are open to, and opens a chat with you.',
  customizeYourLinks: 'Customize your links',
  customizeYourLinksDescription:
    'One page for everything that you want to show, made for your social profiles.',
  lettersNumbersDashes: 'Letters, numbers and dashes',
  saveAndContinue: 'Save and Continue',
  turnOffBioLink: 'Turn off bio link',
  turnOffWebsite: 'Turn off website',
  welcomeTo: 'Welcome to Pelgra',

  generatingWebsite: 'Generating website...',
} as const;

export const websiteDomainTexts = {
  activated: 'Activated',
  activationInProgress: 'Activation in progress',
  activatingDomain: 'We’re activating your domain',
  askForHelp: 'Ask for help',
  connectDomain: 'Connect this domain?',
  domain: 'Domain',
  domainActivationSuccessDesc:
    'Your domain will be ready within a day or two. We’ll send you an email as soon as your website is there.',
  domainProvider: 'Domain provider',
  domainSearch: 'Find your domain',
  domainSearchChoose: 'Choose an address that people will remember. Not sure?',
  editDomain: 'Edit Domain',
  eliteDomainDesc:
    'We’ll register it for you and connect it to your website. Visitors will find you there from then on.',
  getDomainTitle: 'Get your own domain for your website',
  getIt: 'Get it',
  getNewDomain: 'Get a New Domain',
  oopsError: 'Oops, something went wrong. Please try again.',
  requestDomainChange: 'Request Domain Change',
  requestSubmittedDesc: 'Our team will get back to you by email.',
  selectDomainProvider: 'Select your domain provider',
  sendRequest: 'Send Request',
  taken: 'Taken',
  useMyDomain: 'Use My Own Domain',
  useYourDomain: 'Use your own domain',
  useYourDomainDesc:
    'Tell us the domain that you own and where you bought it. We’ll write to you with the steps that connect it.',
  yesConnectDomain: 'Yes, connect it',

  searchForYourDomain: 'Search for your domain',
} as const;

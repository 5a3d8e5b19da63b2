export const orgsScreens = {
  AddBusinessProfileScreen: null,
  OrgBusinessInfoSetupScreen: null,
  ConvertedOrgProfileSetupScreen: null,
  LinksSetupScreen: null,
  LogoSetupScreen: null,
  MyOrgScreen: null,
};

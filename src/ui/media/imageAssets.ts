import confetti2Json from '../../../assets/animations/confetti2Json.json';
import confettiLottie from '../../../assets/animations/confettiLottie.lottie';
import confettiLottieJson from '../../../assets/animations/confettiLottieJson.json';
import digitalsIntroVideo from '../../../assets/films/digitalsIntroVideo.mp4';
import digitalsWalkVideo from '../../../assets/films/digitalsWalkVideo.mp4';
import missionBgVideo from '../../../assets/films/missionBgVideo.mp4';
import aboutFashionShoot from '../../../assets/pictures/aboutFashionShoot.webp';
import appDownloadMeta from '../../../assets/pictures/appDownloadMeta.webp';
import appPhone from '../../../assets/pictures/appPhone.webp';
import appQrCode from '../../../assets/pictures/appQrCode.webp';
import appStoreBadgeApple from '../../../assets/pictures/appStoreBadgeApple.webp';
import appStoreBadgeGoogle from '../../../assets/pictures/appStoreBadgeGoogle.webp';
import businessUpsellTitle from '../../../assets/pictures/businessUpsellTitle.webp';
import digitalsFullBodyFront from '../../../assets/pictures/digitalsFullBodyFront.webp';
import digitalsHalfTurn from '../../../assets/pictures/digitalsHalfTurn.webp';
import digitalsHeadshot from '../../../assets/pictures/digitalsHeadshot.webp';
import digitalsThreeQuarterTurn from '../../../assets/pictures/digitalsThreeQuarterTurn.webp';
import examplePhotos from '../../../assets/pictures/examplePhotos.webp';
import getPublishedHowItWorksCalls from '../../../assets/pictures/getPublishedHowItWorksCalls.webp';
import getPublishedHowItWorksFastDecision from '../../../assets/pictures/getPublishedHowItWorksFastDecision.webp';
import getPublishedHowItWorksMagCovers from '../../../assets/pictures/getPublishedHowItWorksMagCovers.webp';
import getPublishedHowItWorksUpload from '../../../assets/pictures/getPublishedHowItWorksUpload.webp';
import industrySurvey2023 from '../../../assets/pictures/industrySurvey2023.webp';
import missionArt from '../../../assets/pictures/missionArt.webp';
import missionCommunity from '../../../assets/pictures/missionCommunity.webp';
import modelDigitalsExampleBad from '../../../assets/pictures/modelDigitalsExampleBad.webp';
import modelDigitalsExampleGood from '../../../assets/pictures/modelDigitalsExampleGood.webp';
import poweredByGoogleDark from '../../../assets/pictures/poweredByGoogleDark.webp';
import poweredByGoogleLight from '../../../assets/pictures/poweredByGoogleLight.webp';
import profileApprovedBackgroundGradient from '../../../assets/pictures/profileApprovedBackgroundGradient.webp';
import profileTitleBusiness from '../../../assets/pictures/profileTitleBusiness.webp';
import profileTitleFallbackMan from '../../../assets/pictures/profileTitleFallbackMan.webp';
import profileTitleFallbackWoman from '../../../assets/pictures/profileTitleFallbackWoman.webp';
import profileTitleFashion from '../../../assets/pictures/profileTitleFashion.webp';
import profileTitleHair from '../../../assets/pictures/profileTitleHair.webp';
import profileTitleJewelry from '../../../assets/pictures/profileTitleJewelry.webp';
import profileTitleMakeup from '../../../assets/pictures/profileTitleMakeup.webp';
import profileTitleModel from '../../../assets/pictures/profileTitleModel.webp';
import profileTitlePhotographer from '../../../assets/pictures/profileTitlePhotographer.webp';
import profileTitleWardrobe from '../../../assets/pictures/profileTitleWardrobe.webp';
import pShield from '../../../assets/pictures/pShield.webp';
import shareInstagramLaunch from '../../../assets/pictures/shareInstagramLaunch.webp';
import shareTikTokLaunch from '../../../assets/pictures/shareTikTokLaunch.webp';
import shareTwitterLaunch from '../../../assets/pictures/shareTwitterLaunch.webp';
import shareYouTubeLaunch from '../../../assets/pictures/shareYouTubeLaunch.webp';
import titleCardBuildNetwork from '../../../assets/pictures/titleCardBuildNetwork.webp';

interface AnimationData {
  readonly source: object;
}

/** What stands in a file of its own, which has an address. */
export type ImageAssetName = Exclude<keyof typeof imageAssets, 'confettiLottieJson' | 'confetti2Json'>;

/**
 * The pictures, films and animations that ship with the app; scripts/drawAssets.mts makes them. An animation's data is
 * read when it is asked for.
 */
export const imageAssets = {
  poweredByGoogleDark: { source: poweredByGoogleDark },
  poweredByGoogleLight: { source: poweredByGoogleLight },
  pShield: { source: pShield },
  getPublishedHowItWorksMagCovers: { source: getPublishedHowItWorksMagCovers },
  getPublishedHowItWorksUpload: { source: getPublishedHowItWorksUpload },
  getPublishedHowItWorksCalls: { source: getPublishedHowItWorksCalls },
  getPublishedHowItWorksFastDecision: { source: getPublishedHowItWorksFastDecision },
  aboutFashionShoot: { source: aboutFashionShoot },
  appDownloadMeta: { source: appDownloadMeta },
  shareInstagramLaunch: { source: shareInstagramLaunch },
  shareTikTokLaunch: { source: shareTikTokLaunch },
  shareTwitterLaunch: { source: shareTwitterLaunch },
  shareYouTubeLaunch: { source: shareYouTubeLaunch },
  missionArt: { source: missionArt },
  missionCommunity: { source: missionCommunity },
  missionBgVideo: { source: missionBgVideo },
  profileTitlePhotographer: { source: profileTitlePhotographer },
  profileTitleModel: { source: profileTitleModel },
  profileTitleMakeup: { source: profileTitleMakeup },
  profileTitleHair: { source: profileTitleHair },
  profileTitleFashion: { source: profileTitleFashion },
  profileTitleWardrobe: { source: profileTitleWardrobe },
  profileTitleJewelry: { source: profileTitleJewelry },
  profileTitleFallbackWoman: { source: profileTitleFallbackWoman },
  profileTitleFallbackMan: { source: profileTitleFallbackMan },
  profileTitleBusiness: { source: profileTitleBusiness },
  businessUpsellTitle: { source: businessUpsellTitle },
  examplePhotos: { source: examplePhotos },
  titleCardBuildNetwork: { source: titleCardBuildNetwork },
  industrySurvey2023: { source: industrySurvey2023 },
  digitalsHeadshot: { source: digitalsHeadshot },
  digitalsFullBodyFront: { source: digitalsFullBodyFront },
  digitalsHalfTurn: { source: digitalsHalfTurn },
  digitalsThreeQuarterTurn: { source: digitalsThreeQuarterTurn },
  digitalsIntroVideo: { source: digitalsIntroVideo },
  digitalsWalkVideo: { source: digitalsWalkVideo },
  modelDigitalsExampleGood: { source: modelDigitalsExampleGood },
  modelDigitalsExampleBad: { source: modelDigitalsExampleBad },
  get confettiLottieJson(): AnimationData {
    return { source: confettiLottieJson };
  },
  get confetti2Json(): AnimationData {
    return { source: confetti2Json };
  },
  profileApprovedBackgroundGradient: { source: profileApprovedBackgroundGradient },
  appPhone: { source: appPhone },
  appQrCode: { source: appQrCode },
  appStoreBadgeGoogle: { source: appStoreBadgeGoogle },
  appStoreBadgeApple: { source: appStoreBadgeApple },
  confettiLottie: { source: confettiLottie },
};

// The pictures that configurations name, and the icon that each of them shows.
import { parseTable, splitWords } from "./splitWords";

/** The file names in "images/" and "/assets/images/", without ".png". */
export const pictureNames = {
  "images/": splitWords(`
    icon_email_blue_circle icon_document_white icon_document icon_health_kit icon_heart icon_hospital
    icon_magnifier_glass icon_real_time icon_shield_2 icon_stethoscope icon_support refresh-empty pen
    icon_coins_dollar tour-heart-lock symptoms-checker-lock e-prescription-lock pre-approval-lock pay-premium-lock
    payment-history-lock my-policy-lock e-health-card-lock manage-funds-lock make-a-claim-lock
    china-hospital-list-lock health-age-calculator-lock find-policy-lock find-a-doctor-lock faq-lock
    e-service-registration-lock explore-more-lock contact-agent-lock claim-history-lock check-coverage-lock
    check-claim-status-lock benefit-summary-lock coming-soon health-age-calculator contact-agent tour-heart
    symptoms-checker e-prescription pre-approval pay-premium payment-history my-policy e-health-card benefit-summary
    manage-funds make-a-claim china-hospital-list find-a-doctor find-policy faq explore-more e-service-registration
    claim-history check-coverage check-claim-status download-document download-document-lock vimo-error-message-icon
    application-status health investment saving hospital-search smallDot mind-health virtual-therapy
    hospital-search-lock wellnessprogramme wellnessprogramme_lock cdp_home cdp_home_lock sorvane_home
    sorvane_home_lock fancl_home fancl_home_lock health_library_home health_library_home_lock steps-icon webinar
    jov-goal-home jov-goal-home-lock tele-consulation tele-consulation-lock cic_communication_preference cic_support
    cic_insured_access cic_settings cic_feedback cic_active_feedback cic_active_communication_preference
    cic_active_support cic_active_insured_access cic_active_settings cic_changed_contact cic_reset_username_password
    cic_subscribe_latest_news people-alt medical-service home-insurance car domestic-helper luggage
    personal-accident renew-policy thera-talk my-wellness
  `),
  "/assets/images/": splitWords(`
    mh-moodgym mh-guru mh-smiling-mind mh-stress-care mh-oxford-vr mh-moodgym-lock mh-guru-lock mh-smiling-mind-lock
    health-library health-library-lock mannings mannings-lock fancl fancl-lock ps-oxford-vr ps-oxford-vr-lock
    ps-wellnessprogramme ps-wellness-programme-lock jovgoal jov-goal-lock jov-goal-home jov-goal-home-lock tarnovi
    tarnovi-lock brennix bren-nix-lock hksh hksh-lock chronic chronic-lock ci-prevention ci-prevention-lock
    ci-recover ci-rehabilitate-lock virtual-therapy dementiascreening dementiascreening-lock
    dementiacaregivertraining dementiacaregivertraining-lock standardcheckup standardcheckup-lock premiercheckup
    premiercheckup-lock dnascreening dnascreening-lock firstaid firstaid-lock family-consuelling
    family-consuelling-lock caregivers caregivers-lock second-opinion second-opinion-lock transport transport-lock
    chinesemed chinesemed-lock aquatic aquatic-lock rentalequi rentalequi-lock ps-wellness-companion
    ps-wellness-companion-lock sorvane sorvane_lock cdp cdp_lock storytaler storytaler_lock offer_jov offer_jov_lock
    jov_goal_device_connect fertility_solution_100 fertility_solution_lock_100 cosmetic_dermatology_100
    cosmetic_dermatology_lock_100 refractive_surgery_100 refractive_surgery_lock_100 maternity_services_100
    maternity_services_lock_100 vimo-error-message-icon vimo-error-message-icon-pink greeting-slides/greeting-bg
    webinar tele-consulation tele-consulation-lock thera-talk ps-my-wellness icon-appointment icon-coupon
    icon-firstad icon-premiercheckup ps-teleconsultation-clock ps-teleconsultation-calendar icon-history
    icon-policy-service-faq icon-physical-visit icon-teleconsultation icon-eprescription-service blue-arrow-right
    blue-document grey-arrow-right Service-Nurse-Hotline Service-Value-Added-Service Service-Exclusive-Offers
    Service-Wellness-Offers Service-Sorvane Service-Tolbrec Service-Quenlow happy-aging-feature happy-aging
    value-added-service-feature value-added-service exclusive-offers-feature exclusive-offers icon-standardcheckup
    icon-caregiver icon-cpc-dc icon-cos-ihcs icon-three-hypers-plan icon-sleep-quality-plan icon-menopause-plan
    icon-top-up vimoby-jov-logo-blue-rgb vimo-smile-glasses
  `),
};

/** File names that differ from the picture's name in the configuration. */
export const otherFiles = new Map([
  ["images/jov-goal-home-lock", "jov-goal-lock"],
  ["/assets/images/jov-goal-home-lock", "jov-goal-lock"],
  ["/assets/images/mh-stress-care", "stress-care"],
  ["/assets/images/jov_goal_device_connect", "jov_goal_device_connect-3x"],
  ["/assets/images/tele-consulation", "tele-consultation-privilege"],
  ["/assets/images/tele-consulation-lock", "tele-consultation-privilege-lock"],
]);

/** The pictures' icons, by the subject that `iconOf` reads from the file name. */
export const pictureIcons = parseTable(`
  appointment=calendar-clock aquatic=swim cdp=heart-pulse guru=school moodgym=weight-lifter oxford-vr=safety-goggles
  smiling-mind=emoticon-happy storytaler=book-open-variant thera-talk=forum benefit-summary=clipboard-list blue-arrow-right=chevron-right
  grey-arrow-right=chevron-right blue-document=file-document caregiver=hand-heart caregivers=hand-heart
  changed-contact=card-account-phone check-claim-status=clipboard-check check-coverage=shield-check
  china-hospital-list=hospital-marker chinesemed=mortar-pestle chronic=heart-pulse ci-prevention=shield-plus
  ci-recover=hospital-box ci-rehabilitate=hospital-box coins-dollar=cash-multiple coming-soon=timer-sand
  communication-preference=message-cog contact-agent=account-tie coupon=ticket-percent
  cosmetic-dermatology=face-woman-shimmer dementiacaregivertraining=account-school dementiascreening=brain
  dnascreening=dna document-white=file-document download-document=file-download e-health-card=card-account-details
  e-prescription=prescription eprescription-service=prescription e-service-registration=account-plus
  email-blue-circle=email exclusive-offers=tag-heart explore-more=compass family-consuelling=account-group
  faq=frequently-asked-questions policy-service-faq=frequently-asked-questions feedback=message-star
  find-policy=text-box-search firstad=medical-bag firstaid=medical-bag happy-aging=human-cane health=heart-pulse
  health-age-calculator=calculator-variant health-kit=medical-bag health-library=book-heart
  home-insurance=shield-home hospital=hospital-building insured-access=account-key investment=finance
  manage-funds=finance saving=piggy-bank jov-goal=bullseye-arrow jovgoal=bullseye-arrow
  jov-goal-device-connect=watch-variant magnifier-glass=magnify maternity-services=mother-nurse
  menopause-plan=flower my-wellness=spa nurse-hotline=phone-plus offer-jov=tag-heart physical-visit=stethoscope
  pre-approval=file-check premiercheckup=clipboard-pulse standardcheckup=clipboard-text real-time=clock-fast
  refresh-empty=refresh rentalequi=wheelchair-accessibility reset-username-password=lock-reset
  second-opinion=account-question shield-2=shield-half-full sleep-quality-plan=sleep smalldot=circle-small
  stress-care=meditation subscribe-latest-news=email-newsletter support=lifebuoy symptoms-checker=thermometer
  three-hypers-plan=heart-pulse top-up=plus-circle tele-consulation=video-account teleconsultation=video-account
  tele-consultation-privilege=video-account teleconsultation-calendar=calendar-clock teleconsultation-clock=clock
  tour-heart=heart-circle transport=ambulance value-added-service=hand-heart virtual-therapy=head-heart
  webinar=presentation-play wellness-companion=account-heart wellness-programme=spa wellnessprogramme=spa
  vimo-error-message-icon=cloud-alert vimo-error-message-icon-pink=cloud-alert
`);

/** The icons of services for policies, by the service's id, and of the two kinds of claims. */
export const serviceIcons = parseTable(`
  benefitssummary=clipboard-list changecontact=card-account-phone checkcoverage=shield-check
  chinahospital=hospital-marker claimhistory=clipboard-text-clock claimsubmit=clipboard-plus documents=file-download
  eprescription=prescription eregistration=account-plus exploremore=compass findmypolicy=text-box-search
  healthcard=card-account-details managefund=finance mypolicy=file-document paymenthistory=receipt-text-clock
  searchdoctor=doctor webinar=presentation-play hospital=hospital-building stethoscope=stethoscope
`);

/** Pictures for the slides of the welcome screen. Configurations name them with "images/" before. */
export const welcomeIcons = parseTable(`
  all-in-one=view-grid-plus annual-step-challenge-illustration=trophy annual-step-process-illustration=shoe-print
  chat-services=forum family-circle=human-male-female-child health-medical=heart-pulse healthy-food=food-apple
  insurance-services=shield-check online-handle=cellphone-check workers=account-hard-hat
`);

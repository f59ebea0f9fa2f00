// Maps our icons to those of the library: `ours=theirs`. With `*1.4`, the icon is drawn that much larger. Names without
// an entry use the library's icon with the same name, or their first letter if there's none.
import { parseTable, splitWords } from "./splitWords";

/** The names in each set. Configurations write them as "<set>/<name>". */
export const iconNames = {
  functional: splitWords(`
    24hr alert archive arrow-bigger-bottom arrow-bigger-left arrow-bigger-right arrow-bigger-top arrow-bottom
    arrow-circle-right arrow-left arrow-right arrow-stroke-left arrow-stroke-right arrow-top attach-file baby-care
    baggage-delay-claim big-dot bubble-chat calculator calendar car chat check circle-arrow circle-close cleaner
    clock close-red-eye close comment credit-card current-location danger direction document dollar domestic-helper
    dot download email enquire facebook family flight-takeoff fund-chart gift glass home idea image-not-support info
    injured-person instagram linkedin location lock logout luggage man medal medical-service menu minus mobile
    mode-edit more-vert newspaper notification-important notification pdf people-alt personal-accident
    personal-belongings-claim phone pin plus pound print public question-mark remove-red-eye school send service
    settings share shield-check shield-magnifier shopping-cart star-outline stars start-rate status-message
    steps-icon textinput-extend tools tooltip trash travel-delay-claim trending-up triangle-bigger-bottom
    triangle-bigger-left triangle-bigger-right triangle-bigger-top triangle-bottom triangle-left triangle-right
    triangle-top trophy twitter upload walking-stick wechat whatsapp yen youtube
  `),
  healthservice: splitWords(`
    cosmetic-treatments critical-illness-prevention-services critical-illness-treatment-and-rehab-services
    exclusive-offer fertility-solution harvit jov-nurse-hotline lumora-medical maternity-care mind-health
    more-service plenmar quenlow refractive-surgery rivenko sorvane tolbrec value-added-services vasquel
    wellness-offers
  `),
  policyservice: splitWords(`
    application-status benefit-coverage change-contact china-hospital-search claim-history download-docuement
    e-registration ehealth-card enrol-event find-a-doctor find-my-policy hospital-search make-a-claim manage-fund
    my-agent my-policy pay-premium payment-history renew-policy
  `),
  illustration: splitWords(`
    general-enable-faceid general-enable-fingerprint general-enable-notifications general-forgot-password
    general-submission-unsuccessful general-successful onboarding-cwp onboarding-eb onboarding-life onboarding-pnc
    onboarding-policyowner
  `),
};

export const iconTable = {
  functional: parseTable(`
    24hr=hours-24 attach-file=paperclip baby-care=baby-face-outline baggage-delay-claim=bag-checked
    arrow-left=chevron-left arrow-right=chevron-right arrow-top=chevron-up arrow-bottom=chevron-down
    arrow-bigger-left=chevron-left*1.4 arrow-bigger-right=chevron-right*1.4 arrow-bigger-top=chevron-up*1.4
    arrow-bigger-bottom=chevron-down*1.4 arrow-stroke-left=arrow-left arrow-stroke-right=arrow-right
    arrow-circle-right=arrow-right-circle circle-arrow=arrow-right-circle-outline triangle-left=menu-left
    triangle-right=menu-right triangle-top=menu-up triangle-bottom=menu-down triangle-bigger-left=menu-left*1.5
    triangle-bigger-right=menu-right*1.5 triangle-bigger-top=menu-up*1.5 triangle-bigger-bottom=menu-down*1.5
    big-dot=circle-medium dot=circle-small bubble-chat=message-processing circle-close=close-circle
    cleaner=spray-bottle close-red-eye=eye-off remove-red-eye=eye current-location=crosshairs-gps
    danger=alert-octagon direction=directions document=file-document domestic-helper=broom dollar=currency-usd
    pound=currency-gbp yen=currency-jpy enquire=help-circle-outline family=human-male-female-child
    flight-takeoff=airplane-takeoff fund-chart=chart-line glass=cup-water idea=lightbulb-on-outline
    image-not-support=image-off info=information injured-person=account-injury location=map-marker
    luggage=bag-suitcase man=human-male medical-service=medical-bag mobile=cellphone mode-edit=pencil
    more-vert=dots-vertical notification=bell notification-important=bell-alert pdf=file-pdf-box
    people-alt=account-multiple personal-accident=bandage personal-belongings-claim=bag-personal print=printer
    public=earth question-mark=help service=face-agent settings=cog share=share-variant
    shield-magnifier=shield-search shopping-cart=cart stars=star-circle start-rate=star status-message=message-text
    steps-icon=shoe-print textinput-extend=resize-bottom-right trash=trash-can travel-delay-claim=airplane-clock
    walking-stick=human-cane
  `),
  healthservice: parseTable(`
    cosmetic-treatments=face-woman-shimmer critical-illness-prevention-services=shield-plus
    critical-illness-treatment-and-rehab-services=hospital-box exclusive-offer=tag-heart
    fertility-solution=human-pregnant jov-nurse-hotline=phone-plus maternity-care=mother-nurse
    mind-health=head-heart more-service=view-grid-plus refractive-surgery=eye-plus value-added-services=hand-heart
    wellness-offers=spa
  `),
  policyservice: parseTable(`
    application-status=clipboard-clock benefit-coverage=shield-check change-contact=card-account-phone
    china-hospital-search=hospital-marker claim-history=clipboard-text-clock download-docuement=file-download
    e-registration=account-plus ehealth-card=card-account-details enrol-event=calendar-plus find-a-doctor=doctor
    find-my-policy=text-box-search hospital-search=hospital-building make-a-claim=clipboard-plus manage-fund=finance
    my-agent=account-tie my-policy=file-document pay-premium=credit-card-check payment-history=receipt-text-clock
    renew-policy=autorenew
  `),
  illustration: parseTable(`
    general-enable-faceid=face-recognition general-enable-fingerprint=fingerprint
    general-enable-notifications=bell-ring general-forgot-password=lock-question
    general-submission-unsuccessful=close-circle general-successful=check-decagram onboarding-cwp=account-heart
    onboarding-eb=briefcase-account onboarding-life=umbrella onboarding-pnc=home-city
    onboarding-policyowner=shield-account
  `),
};

import { iconColor as color, icon } from './icon';

export type { Icon } from './icon';
export * from './marks';

// Marks and controls
export const IconAdd = icon('add', color.blue);
export const IconScan = icon('scan-outline', color.text);
export const IconSearch = icon('search-outline', color.placeholder, 18);
export const IconEllipsis = icon('ellipsis-horizontal', color.text);
export const IconEdit = icon('create-outline');
export const IconDelete = icon('trash-outline');
export const IconSubmit = icon('paper-plane-outline');
export const IconMoveTo = icon('folder-open-outline');
export const IconCamera = icon('camera-outline');
export const IconLocation = icon('location-outline');
export const IconAttachment = icon('attach');
export const IconUpdate = icon('rocket-outline', color.blue);
export const IconCheck = icon('checkmark', color.blue);
export const IconClose = icon('close');
export const IconCloseMb = icon('close');
export const IconMinusCircleFill = icon('remove-circle', color.red);
export const IconRadioSelected = icon('radio-button-on', color.blue);
export const IconRadioUnselected = icon('radio-button-off');
export const IconDownFill = icon('caret-down', color.label, 12);
export const IconArrowRightMb = icon('chevron-forward', color.placeholder, 18);
export const IconArrowUp = icon('arrow-up', color.surface);
export const IconArrowDown = icon('arrow-down', color.surface);
export const IconLock = icon('lock-closed-outline', color.label, 15);
export const IconUnlock = icon('lock-open-outline', color.green, 15);
export const IconApproveForward = icon('arrow-redo-outline');
export const IconPrimary = icon('star', color.label, 15);

// Tabs
export const IconTabChannel = icon('chatbubble-ellipses-outline');
export const IconTabChannelSelected = icon('chatbubble-ellipses', color.blue);
export const IconTabWork = icon('grid-outline');
export const IconTabWorkSelected = icon('grid', color.blue);
export const IconTabMy = icon('person-outline');
export const IconTabMySelected = icon('person', color.blue);

// People and units
export const IconDefaultAvatar = icon('person-circle', color.faint, 40);
export const IconDefaultAvatarMale = icon('person-circle', '#7F9CCB', 40);
export const IconDefaultAvatarFemale = icon('person-circle', '#D49A8C', 40);
export const IconDefaultPhotoMale = icon('man', color.placeholder, 60);
export const IconDefaultPhotoFemale = icon('woman', color.placeholder, 60);
export const IconDefaultCompanyLogo = icon('business-outline', color.placeholder, 60);
export const IconEmployee = icon('people-outline', color.blue);
export const IconOrg = icon('git-network-outline', color.blue);
export const IconOrgFill = icon('business', color.blue);
export const IconOrgTreeFill = icon('git-network', color.blue);
export const IconJob = icon('briefcase-outline', color.blue);
export const IconPos = icon('ribbon-outline', color.blue);
export const IconGrade = icon('podium-outline', color.blue);

// Whole pages
export const IconUseOnPc = icon('desktop-outline', color.faint, 125);
export const IconLoginConfirm = icon('laptop-outline', color.blue, 125);
export const IconChangeMobile = icon('phone-portrait-outline', color.blue, 60);

// Conversations
export const IconChatListApprove = icon('checkmark-done', color.blue);
export const IconChatListPayroll = icon('cash', color.green);
export const IconChatListNotify = icon('notifications', color.orange);
export const IconChatListImail = icon('megaphone', color.blue);

// Files
export const IconFileWord = icon('document-text', color.blue);
export const IconFileExcel = icon('grid', color.green);
export const IconFilePpt = icon('easel', color.orange);
export const IconFilePdf = icon('document-text', color.red);
export const IconFileImage = icon('image', color.green);
export const IconFileZip = icon('archive', color.orange);
export const IconFileText = icon('document-text');
export const IconFileUnknown = icon('document');

// Work
export const IconTimePunch = icon('time', color.blue);
export const IconLeave = icon('umbrella', color.orange);
export const IconPunchMend = icon('hand-right', color.blue);
export const IconOvertime = icon('moon', color.blue);
export const IconDutyLeave = icon('briefcase', color.green);
export const IconShiftExchange = icon('swap-horizontal', color.blue);
export const IconOffExchange = icon('calendar', color.orange);
export const IconAddressBook = icon('people-circle', color.green);
export const IconFeedback = icon('star-half', color.orange);
export const IconWorkApplication = icon('create-outline', color.blue);
export const IconWorkApplicationSolid = icon('create', color.blue);
export const IconWorkApprove = icon('checkmark-done-circle-outline', color.green);
export const IconWorkApproveSolid = icon('checkmark-done-circle', color.green);
export const IconWorkExpenseReceipt = icon('receipt-outline', color.orange);
export const IconWorkExpenseReceiptSolid = icon('receipt', color.orange);
export const IconWorkExpense = icon('wallet-outline', color.orange);
export const IconWorkExpenseSolid = icon('wallet', color.orange);
export const IconWorkPersonalData = icon('id-card-outline', color.blue);
export const IconWorkPersonalDataSolid = icon('id-card', color.blue);
export const IconHrMgt = icon('people', color.blue);
export const IconPayrollMgt = icon('cash', color.green);
export const IconExpMgt = icon('wallet', color.orange);
export const IconTimeMgt = icon('alarm', color.blue);
export const IconManagementSetup = icon('settings');
export const IconDashboard = icon('speedometer-outline', color.blue);
export const IconReport = icon('bar-chart-outline', color.blue);
export const IconSetup = icon('settings-outline', color.blue);

// My own
export const IconSelfPerson = icon('person-outline', color.blue);
export const IconSelfPersonEno = icon('briefcase-outline', color.blue);
export const IconSelfPersonEntry = icon('person-outline', color.blue);
export const IconLaborContract = icon('document-text-outline', color.blue);
export const IconSelfPayroll = icon('cash-outline', color.green);
export const IconSelfMyExpenseSum = icon('pie-chart-outline', color.orange);
export const IconSelfExpenseExpLoan = icon('wallet-outline', color.orange);
export const IconSelfTaxZxfjkc = icon('calculator-outline', color.green);
export const IconSelfTaxZxfjkcEntry = icon('calculator-outline', color.green);
export const IconSelfTaxNdsb = icon('calendar-outline', color.green);
export const IconSelfSocialSecurity = icon('shield-checkmark-outline', color.green);
export const IconSelfSetup = icon('settings-outline');
export const IconSetupListAccount = icon('lock-closed-outline', color.blue);
export const IconSetupListMyCompany = icon('business-outline', color.blue);
export const IconSetupListMyRole = icon('people-outline', color.blue);
export const IconPayrollAdvice = icon('mail-outline', color.blue);

// Tax deductions
export const IconZxfjkcChildrenEdu = icon('school-outline', color.blue);
export const IconZxfjkcSylr = icon('heart-outline', color.orange);
export const IconZxfjkcZfzj = icon('key-outline', color.green);
export const IconZxfjkcZfdk = icon('home-outline', color.green);
export const IconZxfjkcJxjy = icon('book-outline', color.blue);

// Copies of a person's papers
export const IconCopiesId = icon('id-card-outline', color.blue);
export const IconCopiesAcademicCertificate = icon('school-outline', color.blue);
export const IconCopiesQualificationCertificate = icon('ribbon-outline', color.orange);
export const IconCopiesResignationCertificate = icon('exit-outline');
export const IconCopiesMedicalExaminationReport = icon('medkit-outline', color.green);
export const IconCopiesOther = icon('documents-outline');

// Expenses
export const IconExpenseApply = icon('document-text-outline', color.blue);
export const IconExpenseApplyExpCashAdvance = icon('cash-outline', color.green);
export const IconApplyBusinessTravel = icon('airplane-outline', color.blue);
export const IconExpenseSubmit = icon('paper-plane-outline', color.blue);
export const IconAddExpenseReport = icon('duplicate-outline', color.blue);
export const IconExpAudit = icon('shield-checkmark-outline', color.blue);
export const IconExpCashAdvanceAudit = icon('cash-outline', color.blue);
export const IconSettle = icon('card-outline', color.blue);
export const IconTimeSheet = icon('calendar-outline', color.blue);
export const IconLeaveRights = icon('umbrella-outline', color.blue);
export const IconQuery = icon('search-outline', color.blue);
export const IconExpPropertyOrg = icon('git-network-outline');
export const IconExpPropertyAccountTitle = icon('book-outline');
export const IconExpPropertyCostCenter = icon('pie-chart-outline');
export const IconExpPropertyProduct = icon('cube-outline');
export const IconExpPropertyProject = icon('flag-outline');
export const IconExpPropertyCustomer = icon('person-outline');
export const IconExpPropertyProvider = icon('storefront-outline');
export const IconExpPropertyBudgetItem = icon('calculator-outline');
export const IconExpPropertyCustom = icon('pricetag-outline');

// Expense types, and how they look once a receipt is used
export const IconExpTravel = icon('briefcase', color.blue);
export const IconExpTravelUsed = icon('briefcase', color.placeholder);
export const IconExpAirplane = icon('airplane', color.blue);
export const IconExpAirplaneUsed = icon('airplane', color.placeholder);
export const IconExpTrain = icon('train', color.blue);
export const IconExpTrainUsed = icon('train', color.placeholder);
export const IconExpCoach = icon('bus', color.blue);
export const IconExpCoachUsed = icon('bus', color.placeholder);
export const IconExpShip = icon('boat', color.blue);
export const IconExpShipUsed = icon('boat', color.placeholder);
export const IconExpOdometer = icon('speedometer', color.green);
export const IconExpOdometerUsed = icon('speedometer', color.placeholder);
export const IconExpTolls = icon('trail-sign', color.green);
export const IconExpTollsUsed = icon('trail-sign', color.placeholder);
export const IconExpInsurance = icon('umbrella', color.green);
export const IconExpInsuranceUsed = icon('umbrella', color.placeholder);
export const IconExpAccommodation = icon('bed', color.orange);
export const IconExpAccommodationUsed = icon('bed', color.placeholder);
export const IconExpFood = icon('restaurant', color.orange);
export const IconExpFoodUsed = icon('restaurant', color.placeholder);
export const IconExpTaxi = icon('car', color.green);
export const IconExpTaxiUsed = icon('car', color.placeholder);
export const IconExpParking = icon('car-sport', color.green);
export const IconExpParkingUsed = icon('car-sport', color.placeholder);
export const IconExpRefueling = icon('water', color.green);
export const IconExpRefuelingUsed = icon('water', color.placeholder);
export const IconExpBus = icon('subway', color.green);
export const IconExpBusUsed = icon('subway', color.placeholder);
export const IconExpCommunication = icon('call', color.blue);
export const IconExpCommunicationUsed = icon('call', color.placeholder);
export const IconExpOther = icon('pricetag');
export const IconExpOtherUsed = icon('pricetag', color.placeholder);

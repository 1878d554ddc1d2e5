import { showAlert } from '../../components/showAlert';
import { type MenuGroup, MenuPage } from '../../shared/menu/MenuPage';

/** Who confirms without a choice gives nothing. */
const tell = (result: unknown = null) => showAlert(JSON.stringify(result));

const UNITS = [
  { orgId: 31, name: '部门A' },
  { orgId: 137, name: '部门B' },
];

const GROUPS: MenuGroup[] = [
  { heading: '基础', entries: [{ title: '字体', route: 'FontExample' }] },
  {
    heading: 'React Native 原生组件',
    entries: [
      {
        title: 'ImagePicker 图片选择器',
        note: 'https://docs.expo.dev/versions/latest/sdk/imagepicker/',
        route: 'HostImagePickerExample',
      },
      { title: 'Image 图片', route: 'HostImageExample' },
    ],
  },
  {
    heading: 'Ant Design 组件',
    entries: [
      { title: 'List 列表', route: 'KitListExample' },
      { title: 'Modal 对话框', route: 'KitModalExample' },
      { title: 'Checkbox 复选框', route: 'KitCheckBoxExample' },
      { title: 'ImagePicker 图片选择器', route: 'KitImagePickerExample' },
      { title: 'Toast 轻提示', route: 'KitToastExample' },
    ],
  },
  {
    heading: '第三方组件',
    entries: [
      { title: 'Lightbox', note: 'Opens a picture full-screen.', route: 'LightboxExample' },
      {
        title: 'react-native-gesture-image-viewer',
        note: 'Pictures side by side, to pan and zoom.',
        route: 'ZoomImageViewerExample',
      },
      { title: 'SwipeList', route: 'SwipeListExamples' },
      { title: 'Amp高德地图', route: 'AmpExamples' },
      { title: '日历', route: 'CalendarsExamples' },
    ],
  },
  {
    heading: 'KORVO 组件',
    entries: [
      { title: 'ImagePicker 图片选择器', route: 'ImagePickerExample' },
      { title: 'FilePreviewer 文件预览器', route: 'FilePreviewerExample' },
      { title: 'Empty 无数据', route: 'EmptyExample' },
      { title: 'TopTabs 顶部页签栏', route: 'TopTabsExample' },
      { title: 'BottomTabs 底部页签栏', route: 'BottomTabsExample' },
      { title: 'KeyboardShift 键盘遮挡', route: 'KeyboardShiftExample' },
      { title: 'Icon 图标', route: 'IconExample' },
      { title: 'Loading 正在加载', route: 'LoadingExample' },
      { title: 'SortControl 排序', route: 'SortControlExample' },
      { title: 'FilterContrl 筛选', route: 'FilterControlExample' },
      { title: 'Detail 详情', route: 'DetailExample' },
      { title: 'Form 表单 *', route: 'FormExample' },
      { title: 'Form 表单校验', route: 'FormValidatorExample' },
      {
        title: 'DicSelectModal 字典选择',
        route: 'DicSelectModal',
        params: {
          title: '选择语言',
          tableName: 'dic_language',
          value: { id: 'zh', name: '汉语' },
          onDone: tell,
        },
      },
      {
        title: 'CodeSelectModal 代码选择',
        route: 'CodeSelectModal',
        params: {
          title: '选择重要程度',
          tableName: 'code_importance',
          value: { id: '2', name: '一般' },
          onDone: tell,
        },
      },
      {
        title: 'EmployeeSelectModal 员工选择（单选）',
        note: 'excludeNonUser=true',
        route: 'EmployeeSelectModal',
        params: { value: { pid: 327 }, indexKey: 'pid', onDone: tell },
      },
      {
        title: 'EmployeeSelectModal 员工选择（单选）',
        note: 'excludeNonUser=false',
        route: 'EmployeeSelectModal',
        params: { value: { pid: 327 }, indexKey: 'pid', excludeNonUser: false, onDone: tell },
      },
      {
        title: 'EmployeeSelectModal 员工选择（多选）',
        route: 'EmployeeSelectModal',
        params: { multiple: true, indexKey: 'pid', onDone: tell },
      },
      {
        title: 'OrgSelectModal 部门选择（单选）',
        route: 'OrgSelectModal',
        params: { value: UNITS[0], onDone: (_id, unit) => tell(unit) },
      },
      {
        title: 'OrgSelectModal 部门选择（多选）',
        route: 'OrgSelectModal',
        params: { multiple: true, value: UNITS, onDone: (_ids, units) => tell(units) },
      },
      { title: 'GradeSelect 选择职级', route: 'GradeSelectModal', params: { onDone: tell } },
      { title: 'JobSelect 选择职位', route: 'JobSelectModal', params: { onDone: tell } },
      { title: 'LocSelect 选择地点', route: 'LocSelectModal', params: { onDone: tell } },
      { title: 'PosSelect 选择岗位', route: 'PosSelectModal', params: { onDone: tell } },
      { title: 'EmployeeGrid 人员网格', route: 'EmployeeGridExample' },
      { title: 'UserSelect 用户选择（模态）', route: 'UserSelectModal', params: { onDone: tell } },
      {
        title: 'TimeTypeSelect 时间类型选择（模态）',
        route: 'TimeTypeSelectModal',
        params: { categoryIds: [4], onDone: tell },
      },
      { title: 'FileUpload 文件上传', route: 'FileUploadExample' },
      {
        title: 'TextEdit 文本编辑页',
        route: 'TextEdit',
        params: {
          title: '这是标题',
          placeholder: '请输入文字',
          text: '初始值',
          onDone: (text) => showAlert('Done', text),
        },
      },
      { title: 'ScheduleLines 行程明细', route: 'ScheduleLinesExample' },
      { title: 'SchoolSelectModal 选择学校', route: 'SchoolSelectModal', params: { onDone: tell } },
      { title: 'MajorSelectModal 选择专业', route: 'MajorSelectModal', params: { onDone: tell } },
      {
        title: 'ExpenseTypeSelectModal 费用类型选择',
        route: 'ExpenseTypeSelectModal',
        params: {
          title: '费用类型',
          showCompoundExpType: true,
          value: { id: '2', name: '一般' },
          onDone: tell,
        },
      },
    ],
  },
];

/** The way to the examples. */
export default function Demo() {
  return <MenuPage groups={GROUPS} />;
}

/*
 * Supplies the Vietnamese wording of the app's interface as one nested constant, grouped by screen
 * or feature, with shared words at the top level. It has no functions: a reader walks the key path
 * down to a string and fills in its {{...}} placeholders. The TranslationTable annotation ties the
 * tree to the English one, so a key added, renamed or removed there stops this table from
 * compiling until it follows. Two texts, the image export notice and the company settings footer,
 * splice in WebDashboard.host while the module loads, so WebDashboard must be initialised by then
 * and a later change of host would not reach them.
 */
import { WebDashboard } from '#/core/WebDashboard';
import type { TranslationTable } from '#/i18n/TranslationTable';

/**
 * The type checks keys and nesting but sees each leaf as a plain string, so a misspelt or dropped
 * placeholder still compiles; copy names such as {{count}} exactly, and keep the dash in {{-
 * webAppUrl}}, which in i18next notation turns off escaping. Vietnamese nouns don't inflect for
 * number, so many _plural entries repeat the singular, yet the key has to stay because the English
 * shape demands it. Leading spaces in filter pieces matter: in leaves_screen, "Yêu cầu nghỉ phép
 * ({{states}})" followed by " từ ngày {{fromTime}}" reads correctly only with that space. The same
 * goes for line breaks and the ### marks inside texts.
 */
export const translate: TranslationTable = {
  translation: {
    accessibility: {
      switch_camera: 'Đổi camera',
      show_my_location: 'Hiện vị trí của tôi',
      dialog: 'Hộp thoại',
      loading: 'Đang tải',
      refresh: 'Tải lại',
      more_options: 'Tuỳ chọn khác',
      select_country: 'Chọn quốc gia',
      row_actions: 'Thao tác',
      bold: 'Đậm',
      italic: 'Nghiêng',
      link: 'Liên kết',
      task_list: 'Danh sách việc',
      headings: 'Tiêu đề',
      heading: 'Tiêu đề {{level}}',
      code: 'Mã',
      underline: 'Gạch chân',
      strike: 'Gạch ngang',
      quote: 'Trích dẫn',
      ordered_list: 'Danh sách số',
      bullet_list: 'Danh sách dấu đầu dòng',
      indent: 'Thụt vào',
      outdent: 'Giảm thụt',
      redo: 'Làm lại',
      attach_media: 'Đính kèm ảnh hoặc video',
      remove_attachment: 'Gỡ tệp đính kèm',
      open_photo: 'Mở ảnh',
      play_video: 'Phát video',
      add_reaction: 'Thêm cảm xúc',
      message_sending: 'Đang gửi',
      message_sent: 'Đã gửi',
      unread: '{{label}}, chưa đọc',
    },
    notification_channels: {
      leaveRequest: 'Yêu cầu nghỉ phép',
      shifts: 'Xếp ca',
      messages: 'Tin nhắn',
      timesheets: 'Bảng chấm công',
      others: 'Khác',
    },
    access_roles: {
      owner: {
        name: 'Chủ sở hữu',
        description: 'Toàn quyền với mọi thứ trong công ty, gồm cài đặt và nhân viên.',
      },
      schedule_manager: {
        name: 'Quản lý bảng phân ca',
        description: 'Lên kế hoạch và đăng ca trực của các bảng phân ca mà họ quản lý.',
      },
      payroll_admin: {
        name: 'Quản lý lương',
        description: 'Duyệt, sửa và xuất bảng chấm công của cả nhóm.',
      },
      employee: {
        name: 'Nhân viên',
        description: 'Xem bảng phân ca của mình, vào ca, ra ca và xin nghỉ phép.',
      },
      contractor: {
        name: 'Cộng tác viên',
        description: 'Làm từng ca riêng lẻ và chỉ xem những gì thuộc về mình.',
      },
    },
    unfinished: 'Chưa kết thúc',
    home: 'Trang chủ',
    planning: 'Phân ca',
    schedule: 'Bảng phân ca',
    schedule_plural: 'Bảng phân ca',
    scheduleWithCount: '{{count}} bảng phân ca',
    scheduleWithCount_plural: '{{count}} bảng phân ca',
    search: 'Tìm kiếm',
    language: 'Ngôn ngữ',
    login: 'Đăng nhập',
    signup: 'Đăng ký miễn phí',
    logout: 'Đăng xuất',
    get_started: 'Bắt đầu',
    next: 'Tiếp tục',
    english: 'Tiếng Anh',
    french: 'Tiếng Pháp',
    vietnamese: 'Tiếng Việt',
    spanish: 'Tiếng Tây Ban Nha',
    german: 'Tiếng Đức',
    agree: 'Đồng ý',
    cancel: 'Huỷ',
    canceled: 'Đã huỷ',
    profile: 'Hồ sơ',
    timeline: 'Diễn biến',
    edit: 'Sửa',
    withdraw: 'Rút lại',
    done: 'Xong',
    save: 'Lưu',
    discard: 'Bỏ',
    unpaid_break: 'Giải lao không lương',
    auto_deducted: 'Tự động trừ',
    manually_added: 'Thêm thủ công',
    total: 'Tổng cộng',
    confirm: 'Xác nhận',
    confirmed: 'Đã xác nhận',
    cannot_work: 'Từ chối',
    assignee: 'Người phụ trách',
    due_date: 'Hạn chót',
    priority: 'Mức ưu tiên',
    new_task: 'Công việc mới',
    name: 'Tên',
    first_name: 'Tên',
    last_name: 'Họ',
    full_name: 'Họ và tên',
    description: 'Mô tả',
    yesterday: 'Hôm qua',
    today: 'Hôm nay',
    today_short: 'Hnay',
    tomorrow: 'Ngày mai',
    next_week: 'Tuần sau',
    none: 'Không có',
    dark_mode: 'Chế độ tối',
    preference: 'Tuỳ chọn',
    preference_plural: 'Tuỳ chọn',
    notifications: 'Thông báo',
    good_morning: 'Chào buổi sáng',
    good_afternoon: 'Chào buổi chiều',
    good_evening: 'Chào buổi tối',
    send: 'Gửi',
    something_went_wrong: 'Đã xảy ra sự cố! Vui lòng thử lại sau.',
    network_error: 'Đã xảy ra sự cố! Hãy kiểm tra kết nối mạng rồi thử lại',
    on: 'Bật',
    off: 'Tắt',
    system: 'Theo hệ thống',
    back: 'Quay lại',
    shift: 'Ca làm việc',
    shift_plural: 'Ca làm việc',
    shiftWithCount: '{{count}} ca trực',
    shiftWithCount_plural: '{{count}} ca trực',
    at: 'tại',
    at_time: 'lúc',
    from: 'Từ',
    to: 'Đến',
    until: 'Đến khi',
    duration: 'Thời lượng',
    time_off: 'Ngày nghỉ',
    start_time: 'Bắt đầu',
    end_time: 'Kết thúc',
    address: 'Địa chỉ',
    add_new: 'Thêm mới',
    employee: 'Nhân viên',
    employee_plural: 'Nhân viên',
    employeeWithCount: '{{count}} nhân viên',
    employeeWithCount_plural: '{{count}} nhân viên',
    weekly: 'Hằng tuần',
    biweekly: '2 tuần một lần',
    monthly: 'Hằng tháng',
    default: 'Mặc định',
    member: 'Thành viên',
    member_plural: 'Thành viên',
    add: 'Thêm',
    add_more: 'Thêm nữa',
    approved: 'Đã duyệt',
    personWithCount: '{{count}} người',
    personWithCount_plural: '{{count}} người',
    approve: 'Duyệt',
    approve_outdated: '{{names}}: đã có thay đổi trong lúc này. Vui lòng kiểm tra trước khi duyệt',
    processed: 'Đã xử lý',
    finished: 'Đã kết thúc',
    finish: 'Kết thúc',
    comment: 'Bình luận',
    comment_plural: 'Bình luận',
    commentWithCount: '{{count}} bình luận',
    commentWithCount_plural: '{{count}} bình luận',
    date: 'Ngày',
    date_plural: 'Ngày',
    note: 'Ghi chú',
    note_plural: 'Ghi chú',
    note_placeholder: '+ Thêm ghi chú...',
    timesheet: 'Chấm công',
    timesheet_plural: 'Chấm công',
    delete: 'Xoá',
    leaves: 'Nghỉ phép',
    leave_request: 'Yêu cầu nghỉ phép',
    leave_request_plural: 'Yêu cầu nghỉ phép',
    starting: 'Sắp bắt đầu',
    starts: 'Bắt đầu',
    ends: 'Kết thúc',
    reason: 'Lý do',
    unpaid: 'Không lương',
    paid: 'Có lương',
    rejected: 'Đã từ chối',
    reject: 'Từ chối',
    round: 'Làm tròn',
    leave: 'Rời',
    submit: 'Gửi',
    resubmit: 'Gửi lại',
    claim: 'Nhận',
    channel: 'Kênh trò chuyện',
    publish: 'Đăng',
    announcement: 'Thông báo',
    phone: 'Số điện thoại',
    email: 'Email',
    position: 'Chức vụ',
    position_plural: 'Chức vụ',
    draft: 'Nháp',
    opening: 'Trống',
    pending: 'Đang chờ',
    awaiting_approval: 'Chờ duyệt',
    awaiting_to_confirm: 'Chờ xác nhận',
    sent: 'Đã gửi',
    not_set: 'Chưa thêm',
    others: 'Khác',
    other: 'Khác',
    details: 'Chi tiết',
    apply: 'Áp dụng',
    reset: 'Đặt lại',
    clear: 'Xoá',
    repeat: 'Lặp lại',
    all: 'Tất cả',
    status: 'Trạng thái',
    create: 'Tạo',
    clockin: 'Vào ca',
    clockout: 'Ra ca',
    start_break: 'Bắt đầu giải lao',
    end_break: 'Vào ca',
    today_shift: 'Ca hôm nay',
    unscheduled_shift: 'Ca đột xuất',
    unscheduled: 'Đột xuất',
    filter: 'Lọc',
    select: 'Chọn',
    created_at: 'Ngày tạo',
    updated_at: 'Ngày cập nhật',
    inbox: 'Tin nhắn',
    team_shifts: 'Ca của nhóm',
    my_shifts: 'Ca của tôi',
    channel_purpose_na: 'Mục đích của kênh: chưa có',
    join_now: 'Tham gia ngay',
    invite: 'Mời',
    photo: 'Ảnh',
    upload: 'Tải lên',
    term_description: 'Bấm Tiếp tục là bạn đã đồng ý với ',
    our_terms_and_policies: 'điều khoản và chính sách của chúng tôi',
    on_leave: 'Nghỉ phép',
    unavailable: 'Bận',
    preferred_working_time: 'Muốn làm việc',
    all_day: 'Cả ngày',
    on_shift: 'Trong ca',
    on_break: 'Giải lao',
    scheduled: 'Đã phân ca',
    join_code: 'Mã tham gia',
    copy: 'Sao chép',
    copied: 'Đã sao chép',
    tap_to_copy: 'Nhấn để sao chép',
    calendar: 'Lịch',
    message: 'Tin nhắn',
    awards: 'Huy hiệu',
    disabled: 'Đã tắt',
    skip: 'Bỏ qua',
    menu: 'Menu',
    all_employees: 'Tất cả nhân viên',
    open_shift_description: 'Sau khi đăng, ai trong nhóm cũng có thể nhận ca trống.',
    new_position_placeholder: 'Tìm hoặc thêm chức vụ mới',
    all_schedules: 'Tất cả bảng phân ca',
    all_positions: 'Tất cả chức vụ',
    all_statuses: 'Tất cả trạng thái',
    oops: 'Oops!',
    allow: 'Cho phép',
    and: 'và',
    time: 'Thời gian',
    sample_data: 'Dữ liệu mẫu',
    manager: 'Quản lý',
    accept: 'Đồng ý',
    refused: 'Bị từ chối',
    select_all: 'Chọn tất cả',
    deselect_all: 'Bỏ chọn tất cả',
    shift_offer: 'Đề nghị nhường ca',
    shift_swap: 'Đề nghị đổi ca',
    no_data: 'Không có dữ liệu',
    maybe_later: 'Để sau',
    archive: 'Khoá',
    archived: 'Đã khoá',
    unarchive: 'Mở khoá',
    active: 'Đang hoạt động',
    missing_info: 'Thiếu thông tin',
    you: 'Bạn',
    close: 'Đóng',
    read_all: 'Đọc tất cả',
    mark_all_as_read: 'Đọc tất cả ({{count}})',
    late: 'Trễ',
    absent: 'Vắng mặt',
    feedback: 'Góp ý',
    thankyou: 'Cảm ơn bạn',
    open_settings: 'Mở cài đặt',
    refetch: 'Tải lại',
    attendance_tracking: 'Chấm công',
    warning: 'Cảnh báo',
    continue: 'Tiếp tục',
    job_site: 'Điểm làm việc',
    job_site_plural: 'Điểm làm việc',
    reactions: 'Cảm xúc',
    seen_by: 'Người đã xem',
    logged_from: 'Ghi nhận từ',
    manually: 'Nhập thủ công',
    web_version: 'Bản web',
    yes: 'Có',
    no: 'Không',
    session_expired: 'Phiên đăng nhập đã hết hạn!',
    session_expired_message: 'Vui lòng đăng nhập lại để tiếp tục',
    got_it: 'Đã hiểu',
    call_this_number: 'Gọi số này',
    '24_hour_time': 'Giờ 24h',
    shift_countdown_timer: 'Đồng hồ đếm ngược ca',
    open_in_maps: 'Mở trong Bản đồ',
    closer: 'Gần nhất',
    earlier: 'Sớm hơn',
    later: 'Trễ hơn',
    shorter: 'Ngắn hơn',
    longer: 'Dài hơn',
    before: 'Trước',
    after: 'Sau',
    no_changes: 'Không có thay đổi',
    retry: 'Thử lại',
    load_failed: 'Không thể tải.',
    load_more_failed: 'Không thể tải thêm.',
    load_failed_offline: 'Không thể tải dữ liệu. Hãy bật Wifi hoặc dữ liệu di động rồi thử lại',
    load_failed_no_access: 'Bạn không có quyền xem mục này hoặc mục này đã bị xoá',
    load_photo_failed: 'Không thể tải ảnh.',
    not_supported: 'Không được hỗ trợ',
    keep_editing: 'Tiếp tục chỉnh sửa',
    discard_input: 'Nội dung bạn đã nhập sẽ bị mất.',
    google_calendar: 'Google Calendar',
    iphone_calendar: 'iPhone Calendar',
    open_url_failed: 'Không thể mở {{url}}',
    kiosk_pin_code: 'Mã ra vào ca',
    invalid: 'Không hợp lệ',
    public_holiday: 'Nghỉ lễ',
    closed_business: 'Ngày đóng cửa',
    suggested: 'Gợi ý',
    message_removed: 'Tin nhắn này đã bị xoá',
    contacts_not_invited: 'Chưa được mời vì địa chỉ email không hợp lệ hoặc bị trùng: {{names}}',
    contacts: 'Danh bạ',
    no_contacts_found: 'Không tìm thấy liên hệ nào',
    birthday: 'Ngày sinh',
    confirmation: 'Xác nhận',
    chats: 'Chats',
    message_board: 'Message board',
    message_board_plural: 'Message boards',
    acknowledged: 'Đã xác nhận',
    undo: 'Hoàn tác',
    private: 'Riêng tư',
    title: 'Tiêu đề',
    subscriber: 'Người Đăng Ký',
    subscriber_plural: 'Những Người Đăng Ký',
    acknowledgement: 'Xác nhận đã đọc',
    acknowledgement_plural: 'Xác nhận đã đọc',
    see_more: 'Xem thêm',
    complete: 'Hoàn thành',
    completed: 'Đã hoàn thành',
    task_details: 'Chi tiết công việc',
    sub_tasks: 'Công việc con',
    step_indicator: 'Bước {{step}}/{{total}}',

    form: {
      date_time_field: {
        date_picker_title: 'Hoặc chọn ngày khác',
      },
      schedule_select: {
        empty: {
          title: 'Không có bảng phân ca',
          body: 'Bạn chưa được thêm vào bảng phân ca nào. Vui lòng liên hệ quản lý để biết thêm chi tiết.',
        },
        of_employee: 'Dưới đây là các bảng phân ca của {{employeeName}}',
      },
      group_select: {
        user_groups: 'Chức vụ của nhân viên',
        team_groups: 'Chức vụ trong nhóm',
        recommended_groups: 'Chức vụ gợi ý',
        add_position: 'Thêm chức vụ',
      },
      job_site_select: {
        description:
          'Điểm làm việc là nơi nhân viên đến làm. Bạn sẽ cần đến khi phân ca cho nhân viên phải làm ở nhiều nơi khác nhau.',
      },
      select_field: {
        empty: 'Chưa có mục nào.',
      },
      recurrence_input: {
        not_repeat: 'Không lặp lại',
        repeat_end_on: 'Ngừng lặp lại',
        end_on: 'Kết thúc',
        not_end: 'Không kết thúc',
        after_number_occurences: 'Sau một số lần lặp',
        on_date: 'Vào các ngày',
        on_a_date: 'Vào một ngày',
        same_day_each_month: 'Cùng ngày mỗi tháng',
        every_day: 'Mỗi ngày',
        every_week: 'Mỗi tuần',
        every_2_weeks: 'Mỗi 2 tuần',
        every_month: 'Mỗi tháng',
        every_year: 'Mỗi năm',
        after_occurences: 'Sau {{count}} lần',
        after_occurences_plural: 'Sau {{count}} lần',
        every_days: 'Mỗi {{count}} ngày',
        every_weeks: 'Mỗi {{count}} tuần',
        every_months: 'Mỗi {{count}} tháng',
        every_years: 'Mỗi {{count}} năm',
        month_day: 'ngày {{day}}',
      },
      rich_text_input: {
        link_placeholder: 'Địa chỉ web',
        insert_link: 'Chèn',
        not_read: 'Không đọc được văn bản. Vui lòng thử lại.',
      },
      validations: {
        string: {
          nonEmpty: {
            short: 'Bắt buộc',
            long: 'Vui lòng nhập {{fieldName}}',
          },
          email: {
            short: 'Không hợp lệ',
            long: 'Vui lòng nhập {{fieldName}} hợp lệ',
          },
          phone: {
            short: 'Không hợp lệ',
            long: 'Vui lòng nhập {{fieldName}} hợp lệ',
          },
        },
        option: {
          nonNone: {
            short: 'Bắt buộc',
            long: 'Vui lòng chọn {{fieldName}}',
          },
        },
        array: {
          nonEmpty: {
            short: 'Bắt buộc',
            long: 'Vui lòng chọn ít nhất một {{fieldName}}',
          },
        },
        int: {
          greater_than: {
            short: 'Phải lớn hơn {{number}}',
            long: '{{fieldName}} phải lớn hơn {{number}}',
          },
          less_than: {
            short: 'Phải nhỏ hơn {{number}}',
            long: '{{fieldName}} phải nhỏ hơn {{number}}',
          },
        },
      },
      employee_select: {
        of_schedule: 'Dưới đây là các nhân viên của bảng phân ca {{scheduleName}}',
      },
    },

    flash_message: {
      success: {
        description: {
          added: '{{model}} đã được tạo thành công.',
          created: '{{model}} đã được tạo thành công.',
          saved: '{{model}} đã được lưu thành công.',
          updated: '{{model}} đã được cập nhật thành công.',
          deleted: '{{model}} đã được xoá thành công.',
          approved: '{{model}} đã được duyệt thành công.',
          approved_plural: '{{model}} đã được duyệt thành công.',
          rejected: '{{model}} đã bị từ chối.',
          unlocked: '{{model}} đã được mở khoá thành công.',
          submitted: '{{model}} đã được gửi thành công.',
          claimed: '{{model}} đã được nhận thành công.',
          withdrawn: '{{model}} đã được rút lại thành công.',
          canceled: '{{model}} đã được huỷ thành công.',
          confirmed: '{{model}} đã được xác nhận thành công.',
          finished: '{{model}} đã được kết thúc thành công.',
          published: '{{model}} đã được đăng thành công.',
          published_plural: '{{model}} đã được đăng thành công.',
          copied: '{{model}} đã được sao chép thành công.',
          copied_plural: '{{model}} đã được sao chép thành công.',
          invited: 'Đã gửi lời mời thành công',
          archived: 'Đã khoá thành công',
          unarchived: 'Đã mở khoá thành công',
          exported: '{{model}} đã xuất dữ liệu thành công',
        },
        message: 'Thành công',
      },
      error: {
        description: {
          unauthorized: 'Bạn không có quyền thực hiện thao tác này',
          invalid_code: 'Mã của bạn không hợp lệ',
          invalid_action: 'Không thể thực hiện thao tác này. Vui lòng thử lại sau.',
          already_joined: 'Bạn đã tham gia công ty này rồi',
          record_not_found: 'Bạn không có quyền thao tác trên mục này hoặc mục này đã bị xoá',
        },
        message: 'Có lỗi xảy ra',
      },
    },

    datetime: {
      day: 'ngày',
      hour: 'giờ',
      minute: 'phút',
      second: 'giây',
      day_unit: 'n',
      hour_unit: 'g',
      minute_unit: 'p',
      second_unit: 's',
      day_names: {
        short: {
          sun: 'CN',
          mon: 'T2',
          tue: 'T3',
          wed: 'T4',
          thu: 'T5',
          fri: 'T6',
          sat: 'T7',
        },
        full: {
          sun: 'Chủ nhật',
          mon: 'Thứ hai',
          tue: 'Thứ ba',
          wed: 'Thứ tư',
          thu: 'Thứ năm',
          fri: 'Thứ sáu',
          sat: 'Thứ bảy',
        },
      },
    },

    relative_time: {
      now: 'Ngay bây giờ',
      sec_ago: '{{count}} giây trước',
      sec_ago_plural: '{{count}} giây trước',
      min_ago: '{{count}} phút trước',
      min_ago_plural: '{{count}} phút trước',
      hour_ago: '{{count}} giờ trước',
      hour_ago_plural: '{{count}} giờ trước',
      day_ago: '{{count}} ngày trước',
      day_ago_plural: '{{count}} ngày trước',
      month_ago: '{{count}} tháng trước',
      month_ago_plural: '{{count}} tháng trước',
      year_ago: '{{count}} năm trước',
      year_ago_plural: '{{count}} năm trước',
    },

    relative_distance: {
      meter: '{{count}}m',
      meter_plural: '{{count}}m',
      kilometer: '{{count}}km',
      kilometer_plural: '{{count}}km',
    },

    permission: {
      location_required: 'Cần quyền truy cập vị trí',
      location_required_messgage: 'Norvik cần truy cập vị trí hiện tại của bạn để bạn có thể vào ca và ra ca',
    },

    accordion: {
      no_item: 'Không có mục nào',
    },

    recurrence_edit_type: {
      title: {
        delete: 'Xoá {{recordName}} lặp lại?',
        update: 'Cập nhật {{recordName}} lặp lại?',
      },
      this: 'Chỉ {{recordName}} này',
      this_and_following: 'Từ {{recordName}} này trở đi',
      all: 'Tất cả {{recordName}}',
    },

    feature_disabled: {
      desc: 'Công ty của bạn hiện đã tắt tính năng này. Vui lòng liên hệ quản lý để biết thêm chi tiết.',
    },

    new_updates_modal: {
      title: {
        available: 'Đã có bản cập nhật mới',
        required: 'Cần cập nhật ứng dụng',
      },
      update_now: 'Cập nhật ngay',
      version: 'Phiên bản mới: {{version}}',
      current_version: '*Phiên bản hiện tại: {{version}}',
      required_note: 'Vui lòng cập nhật ứng dụng để tiếp tục',
    },

    request_notifications_permission_screen: {
      title: 'Đừng bỏ lỡ điều gì!',
      subtitle: 'Cho phép thông báo để nhận tin mới, yêu cầu và tin nhắn từ nhóm của bạn',
      content: {
        manager: {
          shift: {
            title: 'Đang chờ duyệt 🚀',
            body: '{{employeeName}} muốn nhường ca vào {{time}} | {{extra}}',
          },
          timesheet: {
            title: 'Đang chờ duyệt 🚀',
            body: '{{employeeName}} đã gửi chấm công vào {{time}} | 7g30p',
          },
          leave_request: {
            title: 'Đang chờ duyệt 🚀',
            body: '{{employeeName}} đã gửi yêu cầu nghỉ phép vào {{time}} | 7g30p | Nghỉ phép năm',
          },
          shift_request: {
            title: 'Đang chờ duyệt 🚀',
            body: '{{employeeName}} muốn đổi ca vào {{time}}',
          },
        },
        employee: {
          title: 'Ca trực sẽ bắt đầu sau {{distance}} phút ⏰',
        },
      },
      note: 'Chúng tôi không gửi tin rác, chỉ gửi thông báo liên quan đến công việc.',
      allow_now: 'Cho phép thông báo',
      maybe_later: 'Để sau',
    },

    no_internet_screen: {
      headline: 'Không có kết nối mạng',
    },

    schedule_tour: {
      assign_shifts: {
        title: 'Phân ca trong vài giây',
        description: 'Nhấn vào ô trống để tạo ca mới. Nhấn và giữ ca để xem, chỉnh sửa hoặc xoá ca.',
      },
      view_shifts_by_week: {
        title: 'Xem ca trực theo tuần',
        description: 'Quẹt trái hoặc phải để xem ca trực của các tuần khác.',
      },
      view_shifts_by_persion_or_date: {
        title: 'Xem ca trực theo người hoặc ngày',
        description:
          'Nhấn vào nhân viên hoặc ngày để xem ca trực. Nhấn và giữ nhân viên để chuyển nhân viên đó lên đầu danh sách.',
      },
      share_shifts: {
        title: 'Chia sẻ lịch làm việc ngay',
        description: 'Phân ca xong, nhấn Đăng để thông báo lịch làm việc mới cho nhân viên.',
      },
      view_staff: {
        title: 'Xem giờ làm và chuyên cần của nhân viên',
        description: 'Xem ai đã vào ca, ai đang làm và ai nghỉ.',
      },
      try_web_app: {
        title: 'Dùng đầy đủ tính năng của Norvik trên máy tính',
        description:
          'Truy cập {{- webAppUrl}} trên máy tính để dùng đầy đủ tính năng và phân ca dễ hơn nhờ màn hình lớn và phím tắt.',
      },
    },

    cannot_work_modal: {
      title: 'Không thể đi làm?',
      headline: 'Tìm người làm thay ca của bạn',
      offer: 'Nhường ca',
      offer_desc: 'Mời đồng nghiệp đang rảnh làm ca này',
      trade: 'Đổi ca',
      trade_desc: 'Đổi trực tiếp với đồng nghiệp phù hợp',
      notify_manager: 'Báo cho quản lý',
      notify_manager_desc: 'Để quản lý tìm người làm thay cho bạn',
      note: 'Tuỳ quy định của công ty, bạn có thể vẫn chịu trách nhiệm về ca này cho đến khi có đồng nghiệp nhận và quản lý duyệt.',
      notify_manager_options: {
        title: 'Bạn muốn báo cho quản lý bằng cách nào?',
        subtitle: 'Chọn một trong các cách sau',
        option1: 'Nhắn tin riêng cho quản lý',
        option1_desc: 'Trao đổi với quản lý để sắp xếp người thay',
        option2: 'Từ chối ca này',
        option2_desc: 'Ca này sẽ được đánh dấu là đã từ chối',
      },
    },

    shifts_schedule_screen: {
      open_shift: 'Trống',
      publish_shifts_modal_title: 'Đăng lịch làm việc',
      select_shifts_to_publish: 'Chọn ca trực để đăng',
      publish_shifts_type: {
        headline: 'Bạn muốn thông báo cho nhân viên bằng cách nào?',
        notify_only: 'Chỉ thông báo',
        notify_only_desc:
          'Nhân viên nhận email và thông báo trên điện thoại, ca trực được đánh dấu là đã xác nhận',
        no_notification: 'Không thông báo',
        no_notification_desc: 'Nhân viên không nhận thông báo, ca trực được đánh dấu là đã xác nhận',
        notify_and_require_confirmation: 'Thông báo và yêu cầu xác nhận',
        notify_and_require_confirmation_desc: 'Nhân viên cần xác nhận ca trực sau khi nhận thông báo',
      },
      empty: {
        headline: 'Phân ca dễ dàng hơn',
        body: 'Xếp ca chỉ với vài lần nhấn và quẹt.\nLịch làm việc được gửi thẳng đến điện thoại của nhân viên',
        add_new_shift: 'Thêm ca trực',
        add_new_shift_description: 'Tự xếp từng ca',
        upload_photos: 'Tải ảnh lên',
        upload_photos_description: 'Tải lên ảnh chụp lịch làm việc',
        copy_shifts: 'Sao chép ca trực',
        copy_shifts_description: 'Từ tuần trước sang tuần này',
        edit_schedule_description: 'Thông tin của {{scheduleName}}',
      },
      filter_empty: {
        headline: 'Không có ca trực nào khớp với bộ lọc',
        body: 'Vui lòng chỉnh bộ lọc rồi thử lại',
      },
      filter: {
        default: 'ca trực',
        with_position: '{{shifts}} {{position}}',
        with_states: '{{shifts}} ({{states}})',
        with_schedule: ' thuộc {{scheduleName}}',
        with_time_range: ' từ ngày {{fromTime}} đến ngày {{toTime}}',
      },
      tour_title: 'Cách dùng bảng phân ca',
      export_schedule_title: 'Xuất bảng phân ca',
      export_schedule_description: 'Ra bảng tính, ảnh hoặc lịch',
      add_employees_to_schedule: {
        title: 'Thêm nhân viên vào bảng phân ca {{scheduleName}}',
        add_new: 'Thêm nhân viên mới',
        add_existing: 'Thêm nhân viên hiện có',
      },
      swipe_left_end: {
        headline: {
          advanded_scheduling_available: 'Dùng bộ lọc để xem ca trực cũ hơn',
        },
        body: {
          advanded_scheduling_available:
            'Norvik chỉ hỗ trợ quẹt trái để xem lịch làm việc của hai tuần gần đây. Để xem lịch làm việc cũ hơn, vui lòng dùng bộ lọc ở góc phải trên cùng của màn hình.',
        },
      },
      swipe_right_end: {
        headline: {
          advanded_scheduling_available: 'Dùng bộ lọc để xem ca trực sắp tới',
        },
        body: {
          advanded_scheduling_available:
            'Norvik chỉ hỗ trợ quẹt phải để xem lịch làm việc của bốn tháng tới. Để xem lịch làm việc sau đó, vui lòng dùng bộ lọc ở góc phải trên cùng của màn hình.',
        },
      },
      publish_shift_desc: 'Đăng {{count}} ca trực nháp',
      publish_shift_desc_plural: 'Đăng {{count}} ca trực nháp',
      copy_from_week: 'Từ tuần',
      copy_select_week: 'Bạn đang sao chép ca trực từ tuần {{fromWeek}} sang tuần {{toWeek}}',
      copy_confirmation: 'Sao chép ca trực từ tuần {{fromWeek}} sang tuần {{toWeek}}?',
      copy_warning: '\n⚠️ Nếu tuần này đã có ca trực, việc sao chép có thể tạo ra các ca trùng nhau.',
      tour_text: 'Lên lịch như thế nào?',
      missing_info_modal: {
        desc: '{{employeeName}} chưa có địa chỉ email. Bạn có muốn gửi mã tham gia ngay bây giờ không?\nNhờ đó, nhân viên có thể đăng nhập vào ứng dụng Norvik để xem và xác nhận lịch làm việc.',
        desc_plural:
          '{{employeeName}} chưa có địa chỉ email. Bạn có muốn gửi mã tham gia ngay bây giờ không?\nNhờ đó, nhân viên có thể đăng nhập vào ứng dụng Norvik để xem và xác nhận lịch làm việc.',
      },
    },

    shifts_date_details_screen: {
      open_shift: 'Ca trống',
      unassigned: 'Chưa phân công',
      employees: 'Nhân viên',
      total_hours: 'Tổng số giờ',
      empty: {
        headline: 'Chưa có dữ liệu',
        body: 'Ca trực, ngày nghỉ và ngày bận vào {{date}} sẽ hiện ở đây',
        body_with_schedule:
          'Ca trực, ngày nghỉ và ngày bận của bảng phân ca {{scheduleName}} vào {{date}} sẽ hiện ở đây',
        body_with_on_shift: 'Các ca đang làm vào {{date}} sẽ hiện ở đây',
        body_with_on_break: 'Các ca đang giải lao vào {{date}} sẽ hiện ở đây',
        body_with_late: 'Các ca đang trễ vào {{date}} sẽ hiện ở đây',
        body_with_leave: 'Các ngày nghỉ đã duyệt vào {{date}} sẽ hiện ở đây',
      },
    },

    shifts_week_details_screen: {
      empty: {
        headline: 'Chưa có dữ liệu',
        body: {
          all: 'Ca trực của tuần này sẽ hiện ở đây',
          open: 'Ca trống của tuần này sẽ hiện ở đây',
          awaiting_to_confirm: 'Ca trực chưa xác nhận của tuần này sẽ hiện ở đây',
        },
      },
    },

    my_schedule_screen: {
      filter_empty: {
        headline: 'Không có ca trực nào khớp với bộ lọc',
        body: 'Vui lòng chỉnh bộ lọc rồi thử lại',
      },
      my_shifts: {
        empty: {
          headline: 'Chưa có ca trực nào',
          body: 'Chúng tôi sẽ báo cho bạn khi có lịch làm việc mới',
        },
        filter_message: {
          default: 'Ca trực ({{states}})',
          with_from: ' từ ngày {{fromTime}}',
          with_to: ' đến ngày {{toTime}}',
        },
      },
    },

    employee_shifts_screen: {
      empty: {
        headline: 'Chưa có dữ liệu',
        body: 'Ca trực, ngày nghỉ và ngày bận của {{employeeName}} trong bảng phân ca {{scheduleName}} sẽ hiện ở đây',
      },
      filter_message: 'Ca trực ({{states}})',
    },

    open_shifts_screen: {
      title: 'Ca trống',
      request_to_claim_shift_success: 'Đã gửi yêu cầu nhận ca',
      empty: {
        headline: 'Chưa có dữ liệu',
        body: 'Ca trống của tuần này sẽ hiện ở đây',
      },
      claim_confirmation: 'Nhận ca này?',
    },

    new_shift_screen: {
      new_shift: 'Ca trực mới',
      availability_note: {
        all_day: 'cả ngày',
        already_has_shifts_note: 'đã có ca trực',
        from_to: 'từ {{fromTime}} đến {{toTime}}',
        on_leave_note: 'nghỉ phép {{leaveTime}}',
        unavailable_note: 'bận {{unavailableTime}}',
        preferred_note: 'muốn làm việc {{preferredTime}}',
        full_note: ' vào ngày đã chọn.',
      },
      require_claim_approval: 'Cần duyệt khi nhận ca',
      unpaid_break_desc: 'Người phụ trách cần ra ca khi giải lao không lương',
      auto_deduct_unpaid_break_desc: 'Giờ giải lao không lương sẽ tự động được trừ khỏi bảng chấm công',
      num_of_copies: 'Tạo thêm bản sao',
      num_of_copies_error: 'Bạn có thể tạo tối đa 10 bản sao',
      recurring_note: '*Không thể lặp lại khi tạo ca trống có nhiều bản sao',
      end_time_error: 'Ca phải kết thúc sau giờ bắt đầu',
      until_close: 'Đóng cửa',
      remove_assignee: 'Xóa người được giao',
      add_more_assignee: 'Thêm người phụ trách',
      no_position: 'Không chức vụ',
      business_decline_desc: 'BD = Business Decline (vãn khách), tức là nhân viên làm cho đến khi vãn khách.',
      add_group_to_assignee: 'Thêm "{{groupName}}" vào chức vụ của {{assigneeName}}',
    },

    edit_shift_screen: {
      title: 'Sửa ca trực',
      recurrence_edit_note: 'Những ca lặp lại đã có người vào ca sẽ không được cập nhật.',
    },

    delete_shift: {
      delete_multiple_message: 'Xoá vĩnh viễn {{count}} ca trực?',
      delete_multiple_message_plural: 'Xoá vĩnh viễn {{count}} ca trực?',
    },

    shift_details_screen: {
      total_on_shift: 'Tổng thời gian làm',
      publish_shift: 'Đăng ca trực',
      reassign_shift: 'Đổi người phụ trách',
      edit_menu_item: 'Sửa ca trực',
      delete_menu_item: 'Xoá ca trực',
      recurrence_delete_note: 'Những ca lặp lại đã có người vào ca sẽ không bị xoá.',
      manager_notes: 'Ghi chú của quản lý',
      status_description: {
        draft: 'Nháp',
        opening: 'Ca trống. Đang chờ nhân viên nhận ca',
        assigned: 'Đang chờ {{employeeName}} xác nhận',
        confirmed: '{{employeeName}} đã xác nhận',
        rejected: '{{employeeName}} đã từ chối',
        on_shift: '{{employeeName}} đang trong ca',
        on_break: '{{employeeName}} đang giải lao',
        late: '{{employeeName}} trễ {{distance}}',
        absent: '{{employeeName}} vắng mặt trong ca này',
        finished: '{{employeeName}} đã kết thúc ca',
      },
      shift_offer_state: {
        pending: 'Đang chờ đồng nghiệp đồng ý nhận ca',
        accepted: 'Đang chờ quản lý duyệt đề nghị nhường ca',
        refused: 'Đồng nghiệp đã từ chối đề nghị nhường ca',
        rejected: 'Đề nghị nhường ca đã bị từ chối',
        approved: '{{requesterName}} đã nhường ca này',
      },
      shift_swap_state: {
        pending: 'Đang chờ đồng nghiệp đồng ý đổi ca',
        accepted: 'Đang chờ quản lý duyệt đề nghị đổi ca',
        refused: 'Đồng nghiệp đã từ chối đề nghị đổi ca',
        rejected: 'Đề nghị đổi ca đã bị từ chối',
        approved: 'Đã đổi ca với {{requesterName}}',
      },
      require_claim_approval_note: 'Quản lý cần duyệt yêu cầu nhận ca',
      punch_details: 'Chi tiết ra vào ca',
      from_kiosk: 'Từ ứng dụng Kiosk',
      claim_details: {
        headline: 'Yêu cầu nhận ca',
        approve_shift_claim_request_success: 'Đã duyệt yêu cầu nhận ca',
        reject_shift_claim_request_success: 'Đã từ chối yêu cầu nhận ca',
        cancel_shift_claim_request_success: 'Đã huỷ yêu cầu nhận ca',
        approve_shift_claim_request_confirmation: 'Duyệt yêu cầu nhận ca này?',
        reject_shift_claim_request_confirmation: 'Từ chối yêu cầu nhận ca này?',
        cancel_shift_claim_request_confirmation: 'Huỷ yêu cầu nhận ca này?',
      },
      no_timesheet_submitted: {
        headline: 'Chưa gửi chấm công',
        description: 'Vì tổng thời gian của ca ngắn hơn thời lượng chấm công tối thiểu (15 phút).',
      },
      delete_confirmation: 'Xoá vĩnh viễn ca trực này?',
      reject_confirmation: 'Từ chối ca này?',
      sync_success: 'Tất cả sự kiện đã được đồng bộ với Norvik server',
      norvik_notices: 'Ghi Chú từ Norvik',
      unpaid_break_note: 'Đừng quên ra ca cho {{duration}} giải lao không lương.',
      auto_deduct_unpaid_break_note:
        '{{duration}} giải lao không lương sẽ tự động được trừ khỏi bảng chấm công.',
      no_auto_deduct_unpaid_break_note:
        '{{duration}} giải lao không lương sẽ không tự động bị trừ vì bạn đã ra ca khi giải lao.',
      attendance_warning: {
        retrying: 'Đang thử lại...',
        sync_failed: 'Không thể đồng bộ sự kiện này với Norvik server',
        sync_failed_plural: 'Không thể đồng bộ một số sự kiện với Norvik server',
        offsite: '{{employeeName}} ở cách điểm làm việc {{distance}}',
        clocked_in_early: '{{employeeName}} vào ca sớm {{distance}}',
        clocked_in_late: '{{employeeName}} vào ca trễ {{distance}}',
        clocked_out_early: '{{employeeName}} ra ca sớm {{distance}}',
        photo_being_uploaded: 'Đã chụp ảnh và đang tải lên',
      },
    },

    client_details_screen: {
      title: 'Ghi chú về khách hàng',
      notes: {
        button: 'Thêm ghi chú',
        placeholder: '+ Thêm ghi chú ...',
        empty: {
          headline: 'Chưa có ghi chú',
          body: 'Khách hàng này hiện chưa có ghi chú nào.\nNhấn nút bên dưới để thêm ghi chú.',
        },
      },
    },

    upload_schedule_photos: {
      title: 'Tải lịch làm việc lên',
      description: 'Hệ thống sẽ đọc các ảnh bạn tải lên và tự động tạo ca trực cho bạn.',
      select_photos: 'Chọn ảnh',
      add_more_photos: 'Thêm ảnh',
      effective_time_range: 'Thời gian áp dụng',
      effective_time_range_desc: 'Khoảng thời gian áp dụng lịch làm việc trên.',
      upload_error: 'Không thể tải ảnh lịch làm việc lên. Vui lòng thử lại',
      uploaded_count: 'đã tải lên {{done}} trên {{total}}',
      partial_upload_error: 'Một số ảnh chưa tải lên được. Vui lòng thử lại',
    },

    schedule_photos_viewer: {
      delete_menu_item: 'Xoá ảnh',
      delete_confirmation: 'Xoá vĩnh viễn ảnh lịch làm việc này?',
    },

    shift_schedule_export_screen: {
      title: 'Xuất bảng phân ca',
      export: 'Xuất',
      export_to_csv: {
        title: 'Xuất ra bảng tính',
        body: 'Tiện cho việc tính toán, ví dụ như cộng tổng số giờ đã phân ca',
      },
      export_to_image: {
        title: 'Xuất ra hình ảnh',
        body: 'Chia sẻ với nhân viên hoặc in ra để tiện theo dõi',
        under_maintenance: `Tính năng xuất bảng phân ca ra hình ảnh đang được bảo trì. Vui lòng in bảng phân ca từ ứng dụng web của chúng tôi tại ${WebDashboard.host}.\n\nXin lỗi bạn vì sự bất tiện này!`,
      },
      sync_with_gg_calendar: {
        title: 'Đồng bộ với ứng dụng lịch',
        description: {
          my_shifts: 'Dùng URL này để đồng bộ ca trực của bạn với lịch Google hoặc lịch iPhone',
          schedules: 'Dùng URL này để đồng bộ toàn bộ bảng phân ca với lịch Google hoặc lịch iPhone',
        },
        body: 'Sắp xếp lịch làm việc và dễ dàng chia sẻ với người khác',
        how_to_use: {
          subhead: 'Cách dùng URL này',
          step1: 'Sao chép URL này',
          google: {
            step2: 'Mở Google Calendar trên trình duyệt web',
            step3: "Ở bên trái, tìm mục 'Lịch khác' rồi nhấp vào nút '+'",
            step4: "Chọn 'Từ URL'",
            step5: 'Dán URL bạn vừa sao chép',
            step6: "Nhấp vào 'Thêm lịch'",
            step7:
              "Mở https://calendar.google.com/calendar/syncselect và kiểm tra xem 'Norvik Calendar' đã được đánh dấu chưa",
          },
          ios: {
            step2: 'Quay lại iPhone và vào Cài đặt > Lịch > Tài khoản > Thêm tài khoản',
            step3: "Nhấn 'Khác' (mục cuối cùng, chữ nhỏ hơn)",
            step4: "Nhấn 'Thêm lịch đã đăng ký' (mục cuối cùng)",
            step5: 'Dán URL bạn vừa sao chép',
          },
        },
      },
      message:
        'Bạn cứ uống tách cà phê trong lúc chúng tôi chuẩn bị bảng phân ca. Email sẽ đến hộp thư của bạn trong một, hai phút nữa.',
    },

    walkthrough: {
      create_group_color_button: {
        title: 'Màu chức vụ',
        description:
          'Nếu không tìm thấy chức vụ phù hợp, bạn có thể thêm chức vụ mới. Nhấn nút này để chọn màu cho chức vụ đó.',
      },
      scheduler: {
        welcome: {
          title: 'Norvik Scheduler 🗓️',
          description:
            'Chúng tôi sẽ giúp bạn tạo và chia sẻ lịch làm việc đầu tiên của nhóm trên Norvik, để bạn có thêm thời gian cho việc khác.',
          button: 'Hay quá! Chỉ cho tôi nào',
        },
        blank_cell: {
          title: 'Thêm ca mới',
          description: 'Nhấn vào ô trống để phân ca cho nhân viên hoặc tạo ca trống vào ngày đã chọn',
        },
        employee_cell: {
          title: 'Xem lịch của nhân viên',
          description: 'Nhấn vào một nhân viên để xem lịch làm việc của người đó',
        },
        date_cell: {
          title: 'Xem lịch theo ngày',
          description: 'Nhấn vào một ngày để xem lịch làm việc của ngày đó',
        },
        add_employee_cell: {
          title: 'Thêm nhân viên',
          description: 'Nhấn nút này để thêm nhân viên mới hoặc nhân viên hiện có vào bảng phân ca này',
        },
        switch_schedule: {
          title: 'Chuyển bảng phân ca',
          description: 'Nhấn nút này để chọn bảng phân ca khác',
        },
      },
      scheduler_availability: {
        welcome: {
          title: 'Lịch rảnh bận của nhân viên',
          body: 'Norvik hiển thị tất cả ngày nghỉ, ngày bận và thời gian làm việc ưa thích của nhân viên ở đây, giúp việc tạo lịch làm việc cho đội của bạn trở nên đơn giản hơn.',
          button: 'Ok, chỉ cho tôi nào',
        },
        leave: {
          title: 'Nghỉ Phép',
          desc: '{{employeeName}} nghỉ phép vào ngày này',
        },
        preferred: {
          title: 'Ưu Tiên làm Việc',
          desc: '{{employeeName}} muốn làm việc vào ngày này',
        },
        unavailable: {
          title: 'Không Có Sẵn',
          desc: '{{employeeName}} đã báo bận vào ngày này',
        },
      },
      blank_scheduler: {
        add_new_shift: {
          title: 'Thêm ca trực',
          description:
            'Tự thêm ca trực bằng cách chọn ngày, giờ, người phụ trách, chức vụ và điểm làm việc ngay trên lịch.',
        },
        copy_shifts: {
          title: 'Sao chép ca trực',
          description: 'Sao chép ca trực của tuần trước sang tuần này rồi chỉnh sửa để lên lịch nhanh hơn.',
        },
      },
      checklists: {
        instruction: {
          title: 'Danh sách công việc ✅',
          body: 'Chúng tôi vừa ra mắt tính năng Danh sách công việc, giúp bạn giao việc cho nhân viên và theo dõi mỗi ngày.',
          button: 'Ok, chỉ cho tôi nào',
        },
        task_lists: {
          title: 'Danh sách công việc hôm nay',
          description: 'Danh sách công việc bạn giao cho nhân viên khi tạo ca trực sẽ hiện ở đây.',
        },
      },
      message_board: {
        instruction: {
          title: 'Message Boards 📨',
          body: 'Chúng tôi vừa ra mắt tính năng Bảng tin, dành cho các thông báo và thảo luận quan trọng.\n\nBạn có thể chọn người nhận và yêu cầu họ xác nhận đã đọc tin nhắn.',
          button: 'Ok, chỉ cho tôi nào',
        },
      },
    },

    offer_shift_screen: {
      title: 'Nhường ca',
      headline: 'Bạn muốn nhường ca này',
      select_person: 'Chọn người bạn muốn nhường ca này',
      note: 'Bạn vẫn chịu trách nhiệm về ca này cho đến khi quản lý duyệt',
      no_available_members: 'Không có đồng nghiệp nào đang rảnh để nhận ca này',
      send: 'Gửi {{count}} đề nghị',
      send_plural: 'Gửi {{count}} đề nghị',
      confirmation: 'Xác nhận nhường ca',
      success_message: 'Đã gửi {{count}} đề nghị nhường ca',
      success_message_plural: 'Đã gửi {{count}} đề nghị nhường ca',
    },

    swap_shift_screen: {
      title: 'Đổi ca',
      headline: 'Bạn muốn đổi ca này',
      select_target_shift: 'Chọn các ca bạn muốn đổi',
      note: 'Bạn vẫn chịu trách nhiệm về ca này cho đến khi quản lý duyệt',
      no_available_shifts: 'Không có ca nào để đổi',
      send: 'Gửi {{count}} đề nghị đổi ca',
      send_plural: 'Gửi {{count}} đề nghị đổi ca',
      success_message: 'Đã gửi {{count}} đề nghị đổi ca',
      success_message_plural: 'Đã gửi {{count}} đề nghị đổi ca',
      confirmation: 'Xác nhận đổi ca',
    },

    shift_requests_screen: {
      title: 'Nhường và đổi ca',
      empty: {
        headline: 'Không có đề nghị nào chờ bạn duyệt',
        body: 'Các đề nghị đổi ca và nhường ca đang chờ sẽ hiện ở đây',
      },
    },

    my_shift_requests_screen: {
      title: 'Nhường, đổi ca của tôi',
      empty: {
        headline: 'Bạn chưa có đề nghị nào',
        body: 'Các đề nghị đổi ca và nhường ca của bạn sẽ hiện ở đây',
      },
    },

    shift_offer_details_screen: {
      title: 'Đề nghị nhường ca',
      headline: '{{employeeName}} muốn nhường ca này',
      receivers_desc: 'Cho các nhân viên sau',
      not_accepted_yet: 'Chưa đồng ý',
      approve_shift_offer_request_success: 'Đã duyệt đề nghị nhường ca',
      accept_shift_offer_request_success: 'Đã đồng ý nhận ca được nhường',
      delete_menu_item: 'Xoá đề nghị nhường ca',
      cancel_menu_item: 'Huỷ đề nghị nhường ca',
      approve_shift_offer_request_confirmation: 'Duyệt đề nghị nhường ca này?',
      accept_shift_offer_request_confirmation: 'Đồng ý nhận ca được nhường này?',
      delete_confirmation: 'Xoá đề nghị nhường ca này?',
      cancel_confirmation: 'Huỷ đề nghị nhường ca này?',
    },

    shift_swap_details_screen: {
      title: 'Đề nghị đổi ca',
      headline: '{{employeeName}} muốn đổi ca này',
      receivers_desc: 'Với các ca sau',
      approve_shift_swap_request_success: 'Đã duyệt đề nghị đổi ca',
      accept_shift_swap_request_success: 'Đã đồng ý đổi ca',
      delete_menu_item: 'Xoá đề nghị đổi ca',
      cancel_menu_item: 'Huỷ đề nghị đổi ca',
      approve_shift_swap_request_confirmation: 'Duyệt đề nghị đổi ca này?',
      accept_shift_swap_request_confirmation: 'Đồng ý đổi ca này?',
      status_description: {
        pending: 'Đang chờ {{accepterName}} đồng ý đổi ca',
        accepted: '{{accepterName}} đã đồng ý đổi ca',
        refused: '{{refuserName}} đã từ chối đổi ca',
        approved: '{{approverName}} đã duyệt đổi ca',
        rejected: '{{rejecterName}} đã không duyệt đổi ca',
      },
      delete_confirmation: 'Xoá đề nghị đổi ca này?',
      cancel_confirmation: 'Huỷ đề nghị đổi ca này?',
    },

    timeclock: {
      camera: 'Máy ảnh',
      location: 'Vị trí',
      wifi: 'Wifi',
      comment_placeholder: '+ Nhập ghi chú tại đây...',
      clocked_in_elsewhere: 'Vui lòng ra ca hiện tại trước khi bắt đầu một ca khác',
      next_shift_is_open: 'Ca này đã kết thúc. Vui lòng vào ca tiếp theo',
      slide_to_clock_in: 'Trượt để vào ca',
      slide_to_clock_out: 'Trượt để ra ca',
      slide_to_finish: 'Trượt để kết thúc',
      clocking_in: 'Đang vào ca...',
      clocking_out: 'Đang ra ca...',
      finishing: 'Đang kết thúc...',
      unscheduled_shift: 'Ca đột xuất',
      kept_on_phone:
        'Máy chủ chưa phản hồi. Lượt chấm công đã được lưu trên điện thoại này và sẽ tự động được gửi đi.',
      punch_refused: 'Lượt chấm công không được chấp nhận: {{punch}}.',
      photo_refused: 'Ảnh không được chấp nhận. Lượt chấm công được gửi đi không kèm ảnh: {{punch}}.',
      sent_without_photo: 'Không thể chụp ảnh. Lượt chấm công được gửi đi không kèm ảnh.',
      via_camera: {
        loading_camera: 'Đang mở máy ảnh',
        enable_camera_access: 'Bật quyền truy cập máy ảnh',
        camera_not_available: 'Không thể mở máy ảnh\nVui lòng thử lại',
      },
      via_location: {
        getting_current_location: 'Đang xác định vị trí hiện tại',
        enable_location_access: 'Bật quyền truy cập vị trí',
        location_not_available: 'Không thể xác định vị trí hiện tại\nVui lòng thử lại',
        in_radius_check_in: 'Bạn cần ở trong bán kính {{radius}}m để vào hoặc ra ca tại địa điểm này',
        offsite_warning: 'Bạn đang ở cách điểm làm việc {{distance}}',
        offsite_block:
          'Bạn đang ở cách điểm làm việc hơn {{radius}} ({{distance}}) nên không thể vào hoặc ra ca.',
      },
      via_wifi: {
        instruction: 'Bật quyền truy cập vị trí, bật Wifi và kết nối với mạng sau để tiếp tục',
        getting_current_wifi: 'Đang lấy thông tin mạng hiện tại',
        connect_to_wifi: 'Bật Wifi và kết nối với mạng sau để tiếp tục:',
        current_wifi: 'Thông tin mạng Wifi hiện tại của bạn',
        current_wifi_not_match: 'Mạng Wifi hiện tại của bạn không đúng',
        wifi_not_available: 'Không thể lấy thông tin mạng hiện tại\nVui lòng thử lại',
      },
    },

    finish_shift_screen: {
      title: 'Tóm tắt ca trực',
      warning: {
        too_short:
          'Tổng thời gian của ca ngắn hơn thời lượng chấm công tối thiểu (15 phút). Nếu bạn chọn Kết thúc, ca sẽ kết thúc nhưng chấm công có thể không được gửi.',
        unfinished_tasks: 'Bạn còn việc chưa làm xong. Bạn vẫn muốn kết thúc ca này?',
      },
      error_message: 'Vui lòng ra ca lần nữa trước khi kết thúc ca này',
    },

    new_time_card_screen: {
      have_assigned_shift_warning:
        'Bạn đang có một ca được phân công. Vui lòng kết thúc ca đó trước khi bắt đầu ca mới.',
    },

    today_shift_item: {
      break_ends: 'Hết giờ giải lao',
      break_ends_body: 'Còn 1 phút nữa là hết giờ giải lao của bạn',
      no_shift: 'Nghỉ ngơi nhé! Hôm nay bạn không có ca trực nào.',
      clocked_in_at: 'Bạn đã vào ca lúc {{time}}!{{- timezone}}',
      clocked_out_at: 'Bạn đã ra ca lúc {{time}}!{{- timezone}}',
      next_on: 'Ca tiếp theo của bạn là vào {{date}}',
      late: 'Bạn đã trễ ca {{distance}}!',
    },

    timesheet_form_screen: {
      edit_timesheet: 'Sửa bảng chấm công',
      new_timesheet: 'Bảng chấm công mới',
      in: 'Vào',
      out: 'Ra',
    },

    timesheets_screen: {
      title: 'Chấm công',
      round_success_message: 'Đã làm tròn bảng chấm công',
      approve_all: 'Duyệt tất cả bảng chấm công',
      approve_all_confirmation: 'Duyệt {{count}} bảng chấm công đang chờ ở trên?',
      approve_all_confirmation_plural: 'Duyệt {{count}} bảng chấm công đang chờ ở trên?',
      new_timesheet: 'Bảng chấm công mới',
      new_timesheet_desc: 'Nhập giờ làm thủ công',
      export: 'Xuất bảng chấm công',
      export_desc: 'Xuất ra bảng tính',
      empty: {
        headline: 'Chưa có bảng chấm công nào',
        body: 'Bảng chấm công đang chờ sẽ hiện ở đây khi nhân viên kết thúc ca',
        button: 'Thêm bảng chấm công',
        button_description: '',
      },
      item: {
        from_leave: 'Từ nghỉ phép',
        from_shift_work: 'Từ ca trực',
        manual: 'Thủ công',
      },
      approve_confirmation: 'Duyệt bảng chấm công này?',
      reject_confirmation: 'Từ chối bảng chấm công này?',
      round_confirmation: 'Làm tròn bảng chấm công này?',
      filter_message: {
        default: 'Bảng chấm công ({{states}})',
        with_sources: ' {{sources}}',
        with_from: ' từ ngày {{fromTime}}',
        with_to: ' đến ngày {{toTime}}',
        with_employee_name: ' của {{employeeName}}',
        with_schedule_names: ' thuộc {{scheduleNames}}',
      },
    },

    new_timesheet_screen: {
      total_hours_conclusion: 'Bạn đang gửi',
      add_unpaid_break: 'Thêm giải lao không lương',
      break_duration_error: 'Thời gian giải lao phải lớn hơn 0',
      multi_days_note: '{{fromDate}},\u00a0{{fromTime}} - {{toDate}},\u00a0{{toTime}}',
      save_as_draft_message: 'Lưu bảng chấm công này thành bản nháp?',
    },

    resubmit_timesheet_screen: {
      title: 'Gửi lại bảng chấm công',
    },

    my_timesheets_screen: {
      filter_empty: {
        headline: 'Không có bảng chấm công nào khớp với bộ lọc',
        body: 'Vui lòng chỉnh bộ lọc rồi thử lại',
      },
      empty: {
        headline: 'Giờ đã làm',
        body: 'Giờ làm của bạn sẽ hiện ở đây và chờ quản lý xác nhận',
        button: 'Gửi bảng chấm công',
        button_description: 'Nhấn bên dưới để gửi thủ công',
      },
      filter_message: {
        default: 'Bảng chấm công ({{states}})',
        with_from: 'Bảng chấm công ({{states}}) từ ngày {{fromTime}}',
        with_from_to: 'Bảng chấm công ({{states}}) từ ngày {{fromTime}} đến ngày {{toTime}}',
      },
    },

    timesheet_details_screen: {
      title: 'Chấm công',
      timesheet_from_shift: 'Bảng chấm công này được ghi nhận từ ca này',
      timesheet_from_unscheduled_shift: 'Bảng chấm công này được ghi nhận từ ca này (ca đột xuất)',
      timesheet_from_leave: 'Bảng chấm công này được ghi nhận từ kỳ nghỉ phép này',
      edit_menu_item: 'Sửa bảng chấm công',
      delete_menu_item: 'Xoá bảng chấm công',
      reject_menu_item: 'Từ chối bảng chấm công',
      round_menu_item: 'Làm tròn bảng chấm công',
      withdraw_menu_item: 'Rút lại bảng chấm công',
      delete_confirmation: 'Xoá vĩnh viễn bảng chấm công này?',
    },

    timesheets_export_screen: {
      title: 'Xuất',
      export: 'Xuất',
      no_schedule_selected_note:
        'Tất cả bảng chấm công đã duyệt của nhân viên đang hoạt động thuộc mọi bảng phân ca sẽ được xuất.',
      message:
        'Bạn cứ uống tách cà phê trong lúc chúng tôi chuẩn bị bảng chấm công. Email sẽ đến hộp thư của bạn trong một, hai phút nữa.',
      schedule_selected_note:
        'Tất cả bảng chấm công đã duyệt của nhân viên đang hoạt động thuộc bảng phân ca {{scheduleName}} sẽ được xuất.',
    },

    leaves_screen: {
      title: 'Nghỉ phép',
      approve_all: 'Duyệt tất cả yêu cầu đang chờ',
      approve_all_confirmation: 'Duyệt {{count}} yêu cầu nghỉ phép đang chờ ở trên?',
      approve_all_confirmation_plural: 'Duyệt {{count}} yêu cầu nghỉ phép đang chờ ở trên?',
      leave_category: 'Loại nghỉ phép',
      notify_manager: 'Báo cho quản lý',
      paid: 'Nghỉ có lương',
      unpaid: 'Nghỉ không lương',
      empty: {
        headline: 'Không có yêu cầu nào chờ bạn duyệt',
        information: 'Nhấn bên dưới để tạo yêu cầu cho nhân viên',
        button: 'Tạo yêu cầu nghỉ phép',
      },
      approve_confirmation: 'Duyệt yêu cầu nghỉ phép này?',
      reject_confirmation: 'Từ chối yêu cầu nghỉ phép này?',
      cancel_confirmation: 'Huỷ yêu cầu nghỉ phép này?',
      cancel_warning: 'Tất cả bảng chấm công tạo từ yêu cầu nghỉ phép này sẽ bị xoá',
      filter_message: {
        default: 'Yêu cầu nghỉ phép ({{states}})',
        with_from: ' từ ngày {{fromTime}}',
        with_to: ' đến ngày {{toTime}}',
        with_employee_name: ' của {{employeeName}}',
        with_schedule_names: ' thuộc {{scheduleNames}}',
      },
    },

    myleaves_screen: {
      empty: {
        headline: 'Bạn chưa có yêu cầu nghỉ phép nào',
        body: 'Nhấn bên dưới để xin nghỉ phép',
        button: 'Gửi yêu cầu mới',
      },
      filter_empty: {
        headline: 'Không có yêu cầu nghỉ phép nào khớp với bộ lọc',
        body: 'Vui lòng chỉnh bộ lọc rồi thử lại',
      },
      filter_message: {
        default: 'Tất cả ngày nghỉ {{states}}',
        with_from: 'Tất cả ngày nghỉ {{states}} từ ngày {{fromTime}}',
        with_from_to: 'Tất cả ngày nghỉ {{states}} từ ngày {{fromTime}} đến ngày {{toTime}}',
      },
    },

    new_leave_screen: {
      title: 'Yêu cầu nghỉ phép mới',
      leave_hours: 'Số giờ nghỉ',
      day_leave_hours: 'Số giờ nghỉ mỗi ngày',
      paid_leave_hours: 'Số giờ có lương mỗi ngày',
      leave_hours_conclusion: 'Bạn đang xin nghỉ',
      leave_hours_note: 'Với ngày không làm việc, vui lòng nhập 0 giờ',
      save_as_draft_message: 'Lưu yêu cầu nghỉ phép này thành bản nháp?',
    },

    edit_leave_screen: {
      title: 'Sửa yêu cầu nghỉ phép',
      warning:
        'Nếu bạn thay đổi thời gian hoặc loại nghỉ phép, các bảng chấm công tương ứng có thể cũng thay đổi theo.',
    },

    resubmit_leave_screen: {
      title: 'Gửi lại yêu cầu nghỉ phép',
    },

    leave_details_screen: {
      title: 'Yêu cầu nghỉ phép',
      edit_menu_item: 'Sửa yêu cầu nghỉ phép',
      delete_menu_item: 'Xoá yêu cầu nghỉ phép',
      cancel_menu_item: 'Huỷ yêu cầu nghỉ phép',
      withdraw_menu_item: 'Rút lại yêu cầu nghỉ phép',
      reject_menu_item: 'Từ chối yêu cầu nghỉ phép',
      delete_confirmation: 'Xoá vĩnh viễn yêu cầu nghỉ phép này?',
    },

    my_availability_screen: {
      title: 'Lịch rảnh bận của tôi',
      empty: 'Chưa có lịch rảnh bận',
      employee_title: 'Lịch rảnh bận của {{employeeName}}',
      delete_confirmation: 'Xoá vĩnh viễn lịch rảnh bận này?',
      preference: 'Lịch rảnh bận',
      preference_plural: 'Lịch rảnh bận',
      availability_disabled_note:
        'Công ty của bạn đã tắt lịch rảnh bận. Chỉ chủ tài khoản và quản lý mới có thể thêm',
    },

    add_availability_screen: {
      title: 'Thêm lịch rảnh bận',
      preferred_working_time: 'Muốn làm việc',
      recurring_note: '*Chỉ lịch rảnh bận trong một ngày mới có thể lặp lại.',
      note: 'Nếu bạn bận vì đi nghỉ, ốm đau..., vui lòng gửi yêu cầu nghỉ phép',
      unavailable: 'Bận',
    },

    edit_availability_screen: {
      title: 'Sửa lịch rảnh bận',
    },

    availability_details_screen: {
      edit_menu_item: 'Sửa lịch rảnh bận',
      delete_menu_item: 'Xoá lịch rảnh bận',
    },

    messages_screen: {
      new_message: 'Nhập tin nhắn...',
      leave_channel: 'Rời kênh này',
      manage_channel: 'Xem chi tiết kênh',
      manage_channel_description: '',
      everyone_channel_empty_title: 'Kênh trò chuyện chung cho tất cả nhân viên',
      announcements_channel_empty_title: 'Thông báo từ ban quản lý',
      everyone_channel_empty_subtitle:
        'Mọi thành viên trong nhóm sẽ nhận được thông báo về tin nhắn mới nhất',
      empty_read_receipts: 'Những thành viên đã đọc tin nhắn này sẽ hiện ở đây',
      delete_message: 'Xoá tin nhắn',
      delete_message_note: 'Lưu ý: Chủ tài khoản công ty có thể vẫn xem được tin nhắn này sau khi xoá.',
      edit_history: 'Lịch sử chỉnh sửa',
      archive_channel: 'Khoá kênh này',
      unarchive_channel: 'Mở khoá kênh này',
      leave_confirmation: 'Rời kênh này?',
      view_employee_schedules: 'Xem lịch làm việc của {{employeeName}}',
      delete_confirmation: 'Xoá vĩnh viễn tin nhắn này?',
      attachment_too_large: 'Tệp đính kèm vượt quá giới hạn 50MB',
      attachment_too_small: 'Tệp quá nhỏ',
      archive_confirmation: 'Khoá kênh này?',
      unarchive_confirmation: 'Mở khoá kênh này?',
    },

    direct_messages_screen: {
      start_chat: 'Bắt đầu trò chuyện riêng',
      empty_state_head: 'Không tìm thấy cuộc trò chuyện nào',
      empty_state_desc: '',
    },

    inbox_screen: {
      sent_attachment: 'Đã gửi tệp đính kèm',
      message_boards: {
        instruction:
          'Dùng bảng tin cho thông báo và thảo luận quan trọng, dùng chat để trò chuyện nhóm, trò chuyện riêng và nhận hỗ trợ.',
        empty: {
          button: 'Tạo bảng tin',
          employee: {
            headline: 'Bạn chưa được thêm vào bảng tin nào',
            body: 'Vui lòng liên hệ quản lý để biết thêm chi tiết',
          },
          manager: {
            headline: 'Bạn chưa có bảng tin nào',
            body: 'Tạo bảng tin và gửi tin nhắn cho nhân viên ngay',
          },
        },
        filter_empty: {
          headline: 'Không có bảng tin nào khớp với bộ lọc',
          body: 'Vui lòng chỉnh bộ lọc rồi thử lại',
        },
      },
    },

    notifications_screen: {
      empty: {
        title: 'Không có thông báo',
        body: 'Nghỉ ngơi chút nhé. Chúng tôi sẽ báo cho bạn khi có tin mới.',
      },
    },

    new_message_channel_screen: {
      title: 'Kênh trò chuyện mới',
      name_placeholder: 'Tên kênh',
      make_private: 'Đặt thành riêng tư',
      make_private_desc: 'Khi kênh là riêng tư, chỉ người được mời mới có thể xem hoặc tham gia.',
      channel_members_desc: 'Bạn muốn thêm ai vào kênh này?',
    },

    message_channel_details_screen: {
      members_kept: 'Không thể xoá những người này tại đây nên họ vẫn ở trong kênh: {{names}}',
      title: 'Chi tiết kênh',
      notification_desc: 'Nhận thông báo trên điện thoại mỗi khi có tin nhắn mới',
    },

    edit_message_channel_screen: {
      title: 'Sửa kênh',
    },

    invite_to_channel_screen: {
      title: 'Mời',
    },

    select_channel_screen: {
      title: 'Trò chuyện mới',
      browse_channels: 'Xem các kênh',
      new_channel: 'Tạo kênh trò chuyện mới',
      search: 'Tìm đồng nghiệp',
    },

    new_message_board_screen: {
      title: 'Bảng tin mới',
      includes_future_hires: 'Gồm cả nhân viên mới sau này',
      includes_future_hires_desc: 'Tự động chia sẻ bảng tin này với nhân viên mới',
      members_desc: 'Ai có thể xem bảng tin này',
      all: 'Tất cả thành viên trong nhóm',
      specific: 'Nhân viên được chọn',
      only_me: 'Chỉ mình tôi',
    },

    message_board_roles: {
      admin: 'QUẢN TRỊ',
      write: 'VIẾT',
      read: 'ĐỌC',
    },

    message_board_screen: {
      empty: {
        headline: 'Bảng tin này chưa có tin nhắn nào',
        body: {
          manager: 'Gửi tin nhắn đầu tiên cho nhóm của bạn ngay',
          employee: 'Vui lòng liên hệ quản lý để biết thêm chi tiết',
        },
        button: 'Tạo tin nhắn',
      },
      filter_empty: {
        headline: 'Không có tin nhắn nào khớp với bộ lọc',
        body: 'Vui lòng chỉnh bộ lọc rồi thử lại',
      },
      menu: {
        create_message: 'Tạo tin nhắn mới',
        edit: 'Sửa bảng tin',
        delete: {
          text: 'Xoá bảng tin',
          confirmation: 'Xoá vĩnh viễn bảng tin này?',
        },
      },
    },

    message_board_post_screen: {
      acknowledge_note: '⚠️ Bạn cần xác nhận đã đọc tin nhắn này',
      acknowledge_message: 'Xác nhận đã đọc tin nhắn',
      comment_placeholder: '+ Thêm bình luận',
      no_title: 'Không tiêu đề',
      by: 'Bởi',
      category_by: '{{category}} bởi',
      unread: 'Chưa đọc',
      menu: {
        edit: 'Sửa tin nhắn',
        delete: {
          text: 'Xoá tin nhắn',
          confirmation: 'Xoá vĩnh viễn tin nhắn này?',
        },
      },
      not_acknowledged_yet: 'Chưa xác nhận',
      acknowledged: 'Bạn đã xác nhận đọc tin nhắn này vào {{date}} lúc {{time}}',
      acknowledgement_required: '⚠️ Cần xác nhận đã đọc',
      mark_as_unacknowledged_confirmation: 'Đánh dấu tin nhắn này là chưa xác nhận?',
      acknowledged_info: 'Đã xác nhận vào {{date}} lúc {{time}}',
    },

    new_message_board_post_screen: {
      title: 'Tin nhắn mới',
      category: 'Danh mục (không bắt buộc)',
      title_placeholder: 'Tiêu đề tin nhắn',
      content_placeholder: 'Nội dung tin nhắn...',
      notify_desc: 'Khi tôi đăng tin này, thông báo cho...',
      all: 'Tất cả thành viên của bảng tin này',
      specific: 'Chỉ những nhân viên được chọn',
      none: 'Không ai cả',
      acknowledgement_required: 'Cần xác nhận đã đọc',
      acknowledgement_required_desc: 'Yêu cầu những người nhận đã chọn xác nhận đã đọc tin nhắn này',
    },

    edit_message_board_post_screen: {
      title: 'Sửa tin nhắn',
    },

    new_todo_screen: {
      priority_medium: 'Trung bình',
      priority_high: 'Cao',
    },
    document_preview_screen: {
      cannot_show: 'Không thể hiển thị tệp này ở đây. Hãy mở bằng ứng dụng khác để đọc.',
      load_failed: 'Không tải được tệp.',
      open_file: 'Mở tệp',
      acknowledge_button: 'Xác nhận đã đọc tài liệu',
      acknowledged: 'Bạn đã xác nhận đọc tài liệu này vào {{date}} lúc {{time}}',
      mark_as_unacknowledged_confirmation: 'Đánh dấu tài liệu này là chưa xác nhận?',
    },

    today_tasks_screen: {
      title: 'Công việc hôm nay',
      shift_tasks: 'Công việc trong ca',
      empty: {
        headline: 'Không còn việc nào trong danh sách',
        body: 'Chúng tôi sẽ báo cho bạn khi có gì mới',
      },
      note: 'Danh sách công việc của các ca bạn được phân công sẽ hiện ở đây.',
      done_desc: 'Việc này đã được đánh dấu là hoàn thành.',
      date_tasks: 'Danh sách công việc ngày {{date}}',
      filter_empty: {
        headline: '',
        body: '',
      },
      done_info: '{{employeeName}} đã đánh dấu hoàn thành việc này vào {{date}} lúc {{time}}.',
    },

    task_lists_screen: {
      title: 'Danh sách công việc',
      empty: {
        headline: 'Không còn việc nào trong danh sách',
        body: 'Bạn có thể giao việc cho nhân viên khi tạo ca trực bằng ứng dụng web của chúng tôi tại',
      },
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    home_screen: {
      others_channels: 'Khác',
      others_channels_desc: 'Xem các kênh hoặc tạo kênh mới',
      sample_data:
        'Chúng tôi đã thêm dữ liệu mẫu vào để bạn làm quen với Norvik nhanh hơn. Bạn có thể xóa chúng bất kì lúc nào trong Menu > Quản lý công ty.',
      update_availability: 'Lịch rảnh bận của tôi',
      update_availability_desc: 'Cho quản lý biết khi nào bạn bận và khi nào bạn muốn làm việc',
      my_team: 'Nhóm của tôi',
      my_team_desc_manager: 'Thêm thành viên vào tài khoản này để bắt đầu phân ca và trò chuyện',
      my_team_desc_employee: 'Tìm đồng nghiệp và xem thông tin liên hệ',
      get_started_steps: {
        steps: {
          workspace_details: 'Thiết lập doanh nghiệp của bạn',
          workspace_details_desc: 'Thêm chức vụ, địa chỉ làm việc và giờ làm mặc định',
          add_your_team: 'Thêm nhóm của bạn',
          add_your_team_desc: 'Thêm thành viên vào công ty để bắt đầu phân ca và trò chuyện',
          build_your_first_schedule: 'Phân ca đầu tiên',
          build_your_first_schedule_desc: 'Tạo ca đầu tiên và đăng cho nhân viên',
        },
        instruction: {
          add_your_team: {
            heading: 'Tuyệt vời!',
            content: 'Hãy thêm nhóm của bạn vào để bắt đầu phân ca cho họ',
          },
          build_your_first_schedule: {
            heading: 'Woohoo!',
            content: 'Hãy tạo vài ca trực và gửi lịch làm việc đầu tiên cho nhóm của bạn',
          },
          finish: {
            heading: 'Chúc mừng, bạn đã sẵn sàng!',
            content:
              'Chúng tôi cũng đã chuẩn bị bài hướng dẫn và video để bạn biết cách dùng ứng dụng. Bạn có muốn xem thử không?',
            ok_show_me: 'Ok, chỉ cho tôi nào',
          },
          workspace_details: {
            heading: 'Chào bạn, tôi là Maya từ Norvik!',
            content: 'Tôi sẽ giúp bạn thiết lập để phân ca cho nhóm tốt hơn.\nNhấn bên dưới để bắt đầu 👇',
          },
          try_web_app: 'Dùng đầy đủ tính năng của bản máy tính\ntại {{- webAppUrl}}',
          web_intro: 'Giới thiệu Norvik Web',
        },
      },
      employee_get_started_steps: {
        steps: {
          update_profile: 'Cập nhật hồ sơ',
          update_profile_desc: 'Thêm ảnh đại diện và xem lại các thông tin khác',
          update_availability: 'Cập nhật lịch rảnh bận',
          update_availability_desc:
            'Cho biết khi nào bạn bận và khi nào bạn muốn làm việc để quản lý phân ca hợp lý hơn',
          clock_in: 'Vào ca đầu tiên',
          clock_in_desc: 'Dễ dàng ghi lại giờ làm với Norvik',
        },
        instruction: {
          update_availability: {
            heading: 'Tuyệt vời!',
            content: 'Hãy thêm lịch rảnh bận để quản lý có thể bắt đầu phân ca cho bạn.',
          },
          clock_in: {
            heading: 'Woohoo!',
            content: 'Hãy vào ca đầu tiên của bạn',
          },
          update_profile: {
            heading: 'Chào bạn, tôi là Maya từ Norvik!',
            content:
              'Tôi sẽ giúp bạn thiết lập để làm việc cùng nhóm hiệu quả hơn.\nNhấn bên dưới để bắt đầu 👇',
          },
        },
        clock_in_messages: {
          pending_shift: {
            title: 'Cần xác nhận',
            message: 'Vui lòng xác nhận ca được phân công trước khi vào ca',
          },
          no_scheduled_shift: {
            title: 'Không có ca trực',
            short_message: 'Hôm nay bạn không có ca trực nào.',
            message: 'Hôm nay bạn không có ca trực nào. Tuy nhiên, bạn có thể bắt đầu ca đột xuất bên dưới',
          },
        },
      },
      shifts_and_requests: {
        sent_leave_request: {
          title: 'Yêu cầu nghỉ phép',
          content: 'Đang chờ {{approverName}} duyệt',
        },
        today_snapshot: 'Tóm tắt hôm nay',
        this_week_snapshot: 'Tóm tắt tuần này',
        this_week: 'Tuần này',
        this_week_empty: 'Tuần này bạn không có ca trực nào.',
        requests_for_you: 'Yêu cầu gửi cho bạn',
        requests_you_sent: 'Yêu cầu bạn đã gửi',
        show_more: 'Xem thêm...',
        pending_sync_shifts: {
          title: 'Lỗi đồng bộ',
          desc: 'Các ca có sự kiện chưa đồng bộ được với máy chủ Norvik. Nhấn vào ca để đồng bộ lại.',
        },
        received_leave_request: {
          title: '{{employeeName}} đã gửi cho bạn yêu cầu nghỉ phép',
        },
      },
      snapshot: {
        currently_clocked_in: 'Đang trong ca',
        currently_on_break: 'Đang giải lao',
        currently_late: 'Đang trễ',
        time_offs: 'Ngày nghỉ',
        total_scheduled_shifts: 'Tổng số ca đã phân',
        unfilled_open_shifts: 'Ca trống chưa ai nhận',
        unfinished_shifts: 'Ca chưa kết thúc',
        pending_timesheets: 'Chấm công đang chờ',
        awaiting_to_confirm: 'Chờ xác nhận',
      },
    },

    shifts_home_screen: {
      timesheets: 'Chấm công',
      my_timesheets: 'Chấm công của tôi',
      leaves: 'Nghỉ phép',
      my_leaves: 'Nghỉ phép của tôi',
      my_availability: 'Lịch rảnh bận của tôi',
      shift_requests: 'Nhường và đổi ca',
      my_shift_requests: 'Nhường, đổi ca của tôi',
    },

    workspace_screen: {
      manage_company: 'Quản lý công ty',
      my_dashboard: 'Thống kê của tôi',
      people: 'Nhóm của tôi',
      about: 'Về Norvik',
      product_guidelines: 'Hướng dẫn sử dụng',
      delete_sample_data: 'Xoá dữ liệu mẫu',
      delete_sample_data_confirmation: 'Xoá tất cả dữ liệu mẫu?',
      rate_us: 'Norvik hữu ích? Đánh giá ngay!',
    },

    company_dashboard_screen: {
      title: 'Thống kê',
      worked_hours: {
        title: 'Giờ đã làm',
      },
      note: 'Lưu ý: Số giờ này được tính dựa trên các bảng chấm công của bạn. Bạn có thể xem lại giờ làm trong mục Chấm công của tôi',
      my_dashboard_title: 'Thống kê của tôi',
      overview_title: 'Tổng quan',
      overview: {
        most_reliable_title: 'Đáng tin cậy nhất',
        most_leave_days_title: 'Nghỉ phép nhiều nhất',
        most_late_title: 'Đi trễ nhiều nhất',
        most_absent_title: 'Vắng mặt nhiều nhất',
        this_month_data: 'Tổng kết tháng này',
      },
      filter_message: {
        default: '',
        with_from: 'Từ ngày {{fromTime}}',
        with_to: ' đến ngày {{toTime}}',
        with_schedule_name: ' thuộc {{scheduleName}}',
      },
    },

    home_menu: {
      new_leave_request: {
        title: 'Yêu cầu nghỉ phép mới',
      },
      start_unscheduled_shift: {
        title: 'Bắt đầu ca đột xuất',
      },
    },

    app_tour: {
      scheduling: {
        title: 'Tạo lịch làm việc trong vài phút',
        description:
          'Phân ca cho nhân viên theo lịch rảnh bận, kỹ năng, vai trò và địa điểm, rồi gửi lịch làm việc thẳng đến họ.',
      },
      attendance_tracking: {
        title: 'Vào ca và ra ca dễ dàng',
        description: 'Nhân viên có thể xem ca trực, vào ca và ra ca ngay trên điện thoại.',
      },
      timesheets: {
        title: 'Theo dõi giờ làm của nhân viên',
        description:
          'Norvik tự động và an toàn ghi lại bảng chấm công của nhân viên. Xác minh, chỉnh sửa và phê duyệt bảng chấm công để tính lương chính xác.',
      },
    },

    book_a_demo: {
      title: 'Đặt lịch hướng dẫn',
      description: 'Đặt một buổi hướng dẫn MIỄN PHÍ để tìm hiểu cách dùng Norvik.',
      button: 'Đặt ngay',
    },

    product_tour_screen: {
      title: 'Xem cách sử dụng',
      finish: 'Kết thúc',
    },

    welcome_screen: {
      slide1: {
        title: 'Phân ca nhanh hơn',
        content:
          'Không cần phiếu chấm công thủ công. ###Tạo lịch làm trên điện thoại và gửi cho nhân viên ngay.',
      },
      have_join_code: {
        second: 'Nhấn vào đây',
        first: 'Đã có mã tham gia? ',
      },
      home: {
        title: 'Quản lý ca trực dễ dàng',
        content:
          'Phân ca, kết nối, quản lý nhân viên ngay trên điện thoại di động. \nBất cứ lúc nào. Bất cứ đâu.',
      },
      slide2: {
        title: 'Chấm công dễ hơn',
        content:
          'Nhân viên dùng điện thoại để chấm công. Giờ làm việc được ghi lại chính xác để tính lương đúng.',
      },
      slide3: {
        title: 'Cập nhật thông tin công việc ngay',
        content: 'Gửi thông báo chung, nhắn tin riêng, thảo luận lịch làm nhanh chóng.',
      },
      slide4: {
        title: 'Cùng nhau hoàn thành nhiều việc hơn',
        content:
          'Gửi lịch làm, ca trực, và nhiệm vụ đến điện thoại nhân viên.###Ai cũng biết mình phải làm gì, ở đâu, khi nào.',
      },
    },

    sign_in_screen: {
      title: 'Đăng nhập',
      use_email: 'Dùng email',
      use_phone: 'Dùng số điện thoại',
      pending_membership: 'Tài khoản của bạn đang chờ quản lý duyệt.',
      rejected_membership:
        'Yêu cầu tham gia của bạn đã bị từ chối. Vui lòng liên hệ quản lý để biết thêm chi tiết',
      deactivated_membership: 'Tài khoản của bạn đã bị khoá. Vui lòng liên hệ quản lý để biết thêm chi tiết.',
      sending_code_error: 'Không thể gửi mã OTP. Vui lòng thử lại sau',
    },

    sign_up_welcome_screen: {
      title: 'Bạn là...?',
      sub_title: '',
      business_owner: 'Chủ doanh nghiệp',
      business_owner_sub: 'Tạo tài khoản công ty mới để quản lý nhóm của bạn',
      employee: 'Nhân viên',
      employee_sub: 'Tham gia nhóm của bạn để nhận thông tin công việc ngay',
    },

    sign_up_business_owner_info_screen: {
      title: 'Trước tiên, hãy cho chúng tôi biết về bạn...',
    },

    sign_up_business_new_workspace_screen: {
      title: 'Chào {{name}}! 👋',
      subtitle: 'Hãy cho chúng tôi biết đôi chút về doanh nghiệp của bạn',
      business_name: 'Tên doanh nghiệp (VD: Quán Góc Phố)',
      size: 'Số lượng nhân viên',
    },

    sign_up_business_industry_screen: {
      title: 'Tuyệt vời, chỉ còn vài thông tin cuối',
      subtitle: 'Để chúng tôi phục vụ bạn tốt hơn',
      header: 'Bạn kinh doanh ngành nào?',
      sign_up: 'Tạo tài khoản',
      already_joined: {
        email: {
          button: 'Đổi email',
          info: 'Có vẻ như email này đã được dùng cho một tài khoản',
          instruction:
            'Vui lòng đăng ký bằng địa chỉ email khác. Nếu bạn là chủ của tài khoản này, bạn có thể đăng nhập ngay',
        },
        phone_number: {
          button: 'Đổi số',
          info: 'Có vẻ như số điện thoại này đã được dùng cho một tài khoản',
          instruction:
            'Vui lòng đăng ký bằng số điện thoại khác. Nếu bạn là chủ của tài khoản này, bạn có thể đăng nhập ngay',
        },
      },
    },

    sign_up_business_purpose_and_payroll_screen: {
      title: 'Hãy để chúng tôi hiểu bạn hơn',
      subtitle: 'Để chúng tôi phục vụ bạn tốt hơn',
      q1: {
        title: 'Điều gì đưa bạn đến với Norvik?',
        a1: 'Tiết kiệm thời gian phân ca',
        a2: 'Theo dõi giờ làm',
        a3: 'Tính lương cho nhóm',
      },
      q2: 'Bạn dùng dịch vụ tính lương nào?',
    },

    sign_up_business_start_time_and_referrer_screen: {
      q2: {
        title: 'Bạn biết đến Norvik từ đâu?',
        a2: 'Bạn bè giới thiệu',
        a3: 'Đọc đánh giá hoặc blog',
        a5: 'Tìm trên Internet',
        a1: 'Từng dùng Norvik',
        a4: 'Thấy quảng cáo về Norvik',
      },
      done: 'Xong! Bắt đầu thôi',
      q1: {
        title: 'Khi nào bạn muốn cải thiện việc phân ca cho nhóm?',
        a1: 'Ngay lập tức',
        a2: 'Trong tương lai gần',
        a3: 'Đang tìm hiểu sơ sơ',
      },
    },

    sign_up_employee_join_screen: {
      title: 'Nhập mã tham gia',
      subtitle: 'Hỏi quản lý để lấy mã tham gia rồi nhập vào đây',
      request: 'Gửi yêu cầu tham gia',
      enter_code: 'Nhập mã',
      already_joined: {
        second: 'hãy đăng nhập tại đây',
        first: 'Nếu bạn đã nhận được lời mời qua email hoặc SMS, ',
      },
      invalid_code: 'Mã trên không hợp lệ',
    },

    sign_up_employee_account_screen: {
      title: 'Thêm thông tin của bạn',
      subtitle: 'Hoàn thành hồ sơ để đồng nghiệp nhận ra bạn',
      join_now: 'Tham gia ngay',
      already_requested_to_join: 'Bạn đã gửi yêu cầu tham gia công ty này rồi',
    },

    sign_up_employee_select_account_screen: {
      title: 'Chọn tài khoản',
      subtitle: 'Nếu bạn là một trong những nhân viên dưới đây, vui lòng chọn tài khoản của bạn để bắt đầu.',
    },

    sign_up_employee_congrats_screen: {
      title: 'Chúc mừng {{name}}!',
      subtitle_pending: 'Yêu cầu tham gia của bạn đã được gửi.',
      callout_pending: 'Chúng tôi sẽ gửi email cho bạn khi yêu cầu được duyệt, sau đó bạn có thể đăng nhập.',
      ok: 'Ok, đã hiểu!',
      subtitle_approved: 'Yêu cầu tham gia của bạn đã được duyệt.',
      goto_login: 'Đăng nhập ngay',
      callout_approved: '',
    },

    sign_in_verification_screen: {
      title: 'Nhập mã OTP',
      resend_successfully: 'Đã gửi mã OTP',
      resend_code: 'Gửi lại mã',
      code: 'mã OTP',
      sub_title_phone:
        'Vui lòng nhập mã OTP chúng tôi đã gửi đến {{phoneNumber}}. Mã OTP có hiệu lực trong 30 phút',
      sub_title_email:
        'Vui lòng nhập mã OTP chúng tôi đã gửi đến {{email}}. Mã OTP có hiệu lực trong 30 phút',
      resend_description: 'Chưa nhận được mã? Yêu cầu mã mới sau {{seconds}} giây',
      code_length_error_message: 'Mã OTP phải có {{length}} chữ số',
      code_invalid_error_message: 'Mã OTP không hợp lệ',
    },

    select_workspace_screen: {
      greeting: 'Chào bạn 👋',
      invited_description: 'Chọn nhóm bạn muốn đăng nhập:',
      no_membership_description: {
        default: 'Có vẻ như chưa có công ty nào liên kết với tài khoản này.',
        email: 'Có vẻ như chưa có công ty nào liên kết với email này',
        phone_number: 'Có vẻ như chưa có công ty nào liên kết với số điện thoại này',
      },
      no_membership_instruction:
        'Để tham gia tài khoản công ty, vui lòng hỏi chủ tài khoản để lấy mã tham gia.',
      get_started: 'Hay quá, bắt đầu thôi!',
      or_login_with_another_account: 'Hoặc đăng nhập bằng tài khoản khác',
      greeting_with_user: 'Chào {{currentUserName}} 👋',
    },

    not_invited_screen: {
      button_text: 'Đã có mã tham gia',
    },

    already_joined_screen: {
      description: 'Có vẻ như email này đã được dùng cho một tài khoản',
      instruction: 'Nếu bạn là chủ của tài khoản này, bạn có thể đăng nhập ngay',
      button_text: 'Hoặc nhập mã tham gia khác',
    },

    language_screen: {
      change_language_confirmation: 'Ứng dụng sẽ tải lại để thay đổi có hiệu lực.',
    },

    delete_account_screen: {
      reasons: {
        low_quality: 'Chất lượng kém',
        missing_features: 'Thiếu tính năng',
        too_complex: 'Quá phức tạp',
        too_expensive: 'Quá đắt',
        customer_service: 'Dịch vụ khách hàng',
        unused: 'Không sử dụng',
        found_alternative: 'Đã có giải pháp khác',
        other: 'Khác',
      },
      title: 'Xoá tài khoản',
      heading: 'Chúng tôi rất tiếc khi bạn rời đi...',
      subhead: 'Trước khi đi, vui lòng cho chúng tôi biết lý do. Mọi góp ý của bạn đều đáng quý!',
      desc1: 'Nếu xoá tài khoản, bạn sẽ không thể đăng nhập hoặc xem lịch làm việc của mình.',
      desc3:
        'Có thể mất vài ngày để xử lý yêu cầu, nhưng chúng tôi sẽ liên hệ với bạn khi tài khoản được xoá.',
      success_message: 'Bạn sẽ sớm nhận được email',
      note: 'Bạn muốn chia sẻ thêm điều gì không? (không bắt buộc)',
      send_request: 'Gửi yêu cầu',
      desc2: 'Để xoá tài khoản, hãy gửi yêu cầu đến đội ngũ hỗ trợ của chúng tôi. ',
    },

    people_screen: {
      people_tab: {
        missing_info_modal: {
          title: 'Thiếu địa chỉ email',
          title_plural: 'Thiếu địa chỉ email',
          desc: 'Có {{count}} thành viên chưa có địa chỉ email. Bạn có muốn gửi mã tham gia ngay bây giờ không?\nNhờ đó, thành viên có thể đăng nhập vào ứng dụng Norvik và thiết lập tài khoản.',
          desc_plural:
            'Có {{count}} thành viên chưa có địa chỉ email. Bạn có muốn gửi mã tham gia ngay bây giờ không?\nNhờ đó, thành viên có thể đăng nhập vào ứng dụng Norvik và thiết lập tài khoản.',
          share_now: 'Chia sẻ ngay',
        },
        missing_info_member: '{{count}} thành viên chưa có email',
        missing_info_member_plural: '{{count}} thành viên chưa có email',
        missing_info_member_desc: 'Vui lòng cập nhật email hoặc gửi mã tham gia cho họ',
        all_employees: 'Tất cả nhân viên {{state}}',
        working_today: 'Nhân viên {{state}} làm việc hôm nay',
        no_employees: 'Không có nhân viên',
        off_today: 'Nhân viên {{state}} nghỉ hôm nay',
        filter_message: '{{employees}} thuộc {{schedule}}',
      },
    },

    people_search_screen: {
      search_hint: 'Vui lòng nhập tên để tiếp tục',
      search_results: 'Kết quả',
      no_search_results: 'Rất tiếc, không tìm thấy ai. Vui lòng thử lại với tên khác.',
    },

    user_menu_screen: {
      update_profile: 'Cập nhật hồ sơ',
      my_availability: 'Lịch rảnh bận của tôi',
      rate_us_suggestion: 'Ứng dụng này có ích cho bạn? Hãy giúp chúng tôi giới thiệu đến nhiều người hơn.',
      rate_us: 'Đánh giá',
      sign_out_confirmation: 'Đăng xuất?',
    },

    about_screen: {
      title: 'Về Norvik',
      legal: 'Pháp lý',
      terms: 'Điều khoản dịch vụ',
      privacy: 'Chính sách quyền riêng tư',
    },

    company_management_screen: {
      title: 'Quản lý công ty',
      positions: 'Chức vụ',
      payroll_setup: 'Thiết lập trả lương',
      access_management: 'Phân quyền',
      general: {
        title: 'Chung',
        timezone: 'Múi giờ',
        timezone_description:
          'Múi giờ dựa trên vị trí của người tạo tài khoản công ty này. Thay đổi múi giờ sẽ ảnh hưởng đến các tính năng phụ thuộc vào thời gian trên Norvik.',
        typical_work_hours: 'Thời lượng ca thông thường',
        common_shift_time: 'Giờ làm thông thường',
        week_starts_on: 'Ngày đầu tuần',
        update_week_starts_on_confirmation: 'Ứng dụng sẽ tải lại để thay đổi có hiệu lực.',
      },
      clock_in_methods: {
        title: 'Cách vào ca',
        facial_recognition: {
          title: 'Ảnh',
          description: 'Để vào ca, nhân viên phải chụp ảnh selfie tại điểm làm việc.',
        },
        locations: {
          title: 'Vị trí',
          description: 'Để vào ca, nhân viên phải ghi lại vị trí GPS tại điểm làm việc.',
        },
        wifi_network: {
          title: 'Mạng Wifi',
          description: 'Để vào ca, nhân viên phải kết nối với mạng Wifi của điểm làm việc.',
        },
      },
      scheduling: {
        title: 'Phân ca',
        private_scheduling: {
          title: 'Lịch làm việc riêng tư',
          description: 'Nhân viên chỉ xem được lịch làm việc của chính mình',
        },
        auto_clock_out_duration: {
          title: 'Tự động kết thúc ca sau',
          description: 'Ca trực sẽ tự động kết thúc sau giờ kết thúc ca {{duration}}',
        },
      },
      breaks: {
        title: 'Giải lao',
        auto_deduct_unpaid_breaks: {
          title: 'Tự động trừ giải lao không lương',
          description:
            'Giờ giải lao không lương trong ca sẽ tự động được trừ khỏi bảng chấm công nếu nhân viên không ra ca khi giải lao',
        },
      },
      timesheets: {
        auto_round: {
          title: 'Tự động làm tròn bảng chấm công',
          description:
            'Khi bật, bảng chấm công tạo từ ca trực sẽ tự động được làm tròn theo các cài đặt bên dưới. Khi tắt, bảng chấm công sẽ không tự động được làm tròn, nhưng bạn vẫn có thể tự làm tròn theo các cài đặt này.',
        },
        round_start_time_to_scheduled_time_if_earlier: {
          title: 'Làm tròn giờ bắt đầu theo giờ đã phân nếu sớm hơn',
          description:
            'Khi bật, giờ bắt đầu trên bảng chấm công sẽ được làm tròn thành giờ bắt đầu đã phân nếu giờ ghi nhận sớm hơn. Nếu giờ ghi nhận trễ hơn, giờ bắt đầu sẽ được làm tròn theo các cài đặt bên dưới.',
        },
        round_start_time: {
          title: 'Làm tròn giờ bắt đầu',
          description: 'Cài đặt này quyết định cách làm tròn giờ bắt đầu trên bảng chấm công.',
        },
        round_end_time_to_scheduled_time_if_after: {
          title: 'Làm tròn giờ kết thúc theo giờ đã phân nếu trễ hơn',
          description:
            'Khi bật, giờ kết thúc trên bảng chấm công sẽ được làm tròn thành giờ kết thúc đã phân nếu giờ ghi nhận trễ hơn. Nếu giờ ghi nhận sớm hơn, giờ kết thúc sẽ được làm tròn theo các cài đặt bên dưới.',
        },
        round_end_time_to_scheduled_time_if_earlier: {
          title: 'Làm tròn giờ kết thúc theo giờ đã phân nếu sớm hơn',
          description:
            'Khi bật, giờ kết thúc trên bảng chấm công sẽ được làm tròn thành giờ kết thúc đã phân nếu giờ ghi nhận sớm hơn. Khi tắt, giờ kết thúc sẽ được làm tròn theo các cài đặt bên dưới.',
        },
        round_end_time: {
          title: 'Làm tròn giờ kết thúc',
          description: 'Cài đặt này quyết định cách làm tròn giờ kết thúc trên bảng chấm công.',
        },
        round_break_to_scheduled_break_if_shorter: {
          title: 'Làm tròn giờ giải lao theo thời lượng đã phân nếu ngắn hơn',
          description:
            'Khi bật, thời gian giải lao trên bảng chấm công sẽ được làm tròn thành thời lượng giải lao đã phân nếu ngắn hơn. Nếu thời gian giải lao dài hơn, thời gian này sẽ được làm tròn theo các cài đặt bên dưới.',
        },
        round_break: {
          title: 'Làm tròn giờ giải lao',
          description: 'Cài đặt này quyết định cách làm tròn giờ giải lao trên bảng chấm công.',
        },
        no_rounding: 'Không làm tròn',
        rounding_description:
          'Chỉ những bảng chấm công đang chờ được tạo từ ca trực mới được làm tròn. Bảng chấm công gửi thủ công và tạo từ nghỉ phép sẽ không được làm tròn.',
        rounding_type_description: 'Ví dụ: {{original}} sẽ được làm tròn thành {{rounded}}.',
      },
      footer: `Tìm thêm cài đặt trong ứng dụng web của chúng tôi tại ${WebDashboard.host}.\n\nCảm ơn bạn đã ủng hộ ❤️`,
    },

    company_management_schedules_screen: {
      title: 'Bảng phân ca',
      description:
        'Bảng phân ca là cách để nhóm các nhân viên lại. Bạn thêm ca trực vào bảng phân ca. Một bảng phân ca có thể là một địa điểm, một nhóm hoặc một bộ phận.',
      add_button: 'Thêm bảng phân ca',
      delete_confirmation: 'Xoá vĩnh viễn bảng phân ca {{scheduleName}}?',
    },

    company_management_new_schedule_screen: {
      title: 'Bảng phân ca mới',
      name_placeholder: 'Tên bảng phân ca',
      default_job_site: 'Điểm mặc định',
    },

    company_management_edit_schedule_screen: {
      title: 'Sửa bảng phân ca',
    },

    company_management_payroll_setup_screen: {
      description:
        'Kỳ trả lương quy định ngày bắt đầu và kết thúc của mỗi đợt trả lương. Bạn có thể tạo nhiều kỳ trả lương cho các nhân viên hoặc nhóm khác nhau.',
      pay_period_calendars: 'Các kỳ trả lương',
      delete_confirmation:
        'Bạn có muốn xoá kỳ trả lương {{payCalendarPeriodName}} không?\nNhân viên của kỳ trả lương này sẽ được thêm vào kỳ trả lương mặc định.',
    },

    company_management_new_pay_period_screen: {
      title: 'Kỳ trả lương mới',
      name_placeholder: 'Tên kỳ trả lương',
      pay_period: 'Kỳ trả lương',
      pay_end_date: 'Ngày trả lương',
      last_date_of_month: 'Ngày cuối tháng',
      upcoming_paydays_preview: 'Các ngày trả lương sắp tới',
      employee_note:
        'Mỗi nhân viên phải có một kỳ trả lương. Nhân viên mới được thêm vào sẽ được gỡ bỏ khỏi kỳ trả lương hiện tại của họ.',
    },

    company_management_edit_pay_period_screen: {
      title: 'Sửa kỳ trả lương',
      employee_note:
        'Mỗi nhân viên phải có một kỳ trả lương. Để gỡ bỏ một nhân viên khỏi kỳ trả lương này, vui lòng thêm nhân viên đó vào một kỳ trả lương khác.\nNhân viên mới được thêm vào kỳ trả lương này sẽ được gỡ bỏ khỏi những kỳ trả lương khác.',
    },

    company_management_groups_screen: {
      description:
        'Chức vụ là vai trò, nhiệm vụ hoặc công việc trong doanh nghiệp của bạn. Ví dụ, một cửa hàng có thể có "Thu ngân", "Bán hàng" hoặc "Tạp vụ".',
      delete_confirmation: 'Xoá vĩnh viễn chức vụ {{groupName}}?',
    },

    company_management_group_details_screen: {
      edit_menu_item: 'Sửa chức vụ',
      delete_menu_item: 'Xoá chức vụ',
      empty_note: 'Có vẻ như chưa có thành viên nào giữ chức vụ này. Nhấn Sửa để thêm.',
    },

    company_management_new_group_screen: {
      title: 'Chức vụ mới',
      name_placeholder: 'Tên chức vụ',
    },

    company_management_edit_group_screen: {
      title: 'Sửa chức vụ',
      save_your_changes: 'Khi đã sửa xong danh sách thành viên, vui lòng nhấn nút "Lưu" để lưu thay đổi',
    },

    company_management_access_management_screen: {
      description:
        'Phân quyền giúp bạn tuỳ chỉnh thông tin mà nhóm của bạn có thể xem và thao tác họ có thể thực hiện trên Norvik. Hãy gán vai trò để cấp quyền truy cập riêng cho từng thành viên.',
    },

    company_management_edit_access_role_screen: {
      empty: {
        information: 'Có vẻ như chưa có thành viên nào có quyền này. Nhấn Sửa để thêm.',
      },
    },

    notification_setting_screen: {
      allowed: 'Đã xong! Bạn đã cho phép nhận thông báo.',
      unavailable: 'Thiết bị này không hỗ trợ thông báo.',
      title: 'Thông báo qua email',
      shift_published: 'Ca mới được đăng',
      shift_published_desc: 'Gửi email cho tôi khi có ca mới được đăng',
      shift_reminder: 'Nhắc ca trực',
      shift_reminder_desc: 'Gửi email cho tôi khi ca của tôi sắp bắt đầu',
      shift_offer_request: 'Đề nghị nhường ca',
      shift_offer_request_desc: 'Gửi email cho tôi khi có người gửi đề nghị nhường ca cho tôi',
      shift_swap_request: 'Đề nghị đổi ca',
      shift_swap_request_desc: 'Gửi email cho tôi khi có người gửi đề nghị đổi ca cho tôi',
    },

    reminder_setting_screen: {
      title: 'Nhắc nhở',
    },

    privacy_setting_screen: {
      title: 'Quyền riêng tư & bảo mật',
    },

    employee_screen: {
      top_menu: {
        edit_description: 'Sửa hồ sơ nhân viên',
        archive_description: 'Khoá nhân viên',
        unarchive_description: 'Mở khoá nhân viên',
      },
      sample_data_info: 'Đây là nhân viên mẫu. Bạn có thể xoá dữ liệu mẫu trong Menu > Quản lý công ty.',
      kiosk_title: 'Kiosk chấm công',
      kiosk_pin_code_desc2: 'ứng dụng Norvik Kiosk',
      archive_member_confirmation: 'Khoá tài khoản của {{employeeName}}?',
      unarchive_member_confirmation: 'Mở khoá tài khoản của {{employeeName}}?',
      empty_email_warning:
        'Hãy cập nhật địa chỉ email của {{employeeName}} hoặc gửi mã tham gia để nhân viên này dùng được ứng dụng Norvik. Nhờ đó, họ có thể cập nhật lịch rảnh bận, gửi yêu cầu nghỉ phép, vào ca và làm các việc cần thiết khác.',
      kiosk_pin_code_desc1: '{{employeeName}} có thể dùng mã này để vào ca và ra ca bằng ',
    },

    new_user_screen: {
      title: 'Thành viên mới',
      newly_added: 'Mới thêm',
      add_member: 'Thêm thành viên',
      add_another: 'Thêm người khác',
      done_message: 'Email mời sẽ sớm được gửi đến các thành viên mới.',
      success_message: 'Đã thêm thành viên! Nhấn "Thêm người khác" để thêm tiếp',
      protip:
        'Mẹo: Hãy thêm thành viên không cần email rồi chia sẻ mã tham gia với nhóm của bạn. Khi tham gia bằng mã, nhân viên mới có thể chọn đúng tên mình trong số các thành viên chưa có email để hoàn tất tài khoản.',
    },

    edit_user_profile_screen: {
      photo: 'Ảnh đại diện',
      photo_too_small: 'Tệp quá nhỏ',
      photo_not_uploaded: 'Đã lưu hồ sơ nhưng không tải được ảnh lên. Vui lòng thử lại.',
      email_kept: 'Có thể đổi nhưng không thể xóa địa chỉ email. Các thông tin khác đã được lưu.',
      update_avatar: 'Cập nhật ảnh đại diện',
      remove_avatar: 'Gỡ ảnh đại diện',
    },

    new_job_site_screen: {
      title: 'Điểm làm việc mới',
      description:
        'Điểm làm việc là nơi nhân viên đến làm. Bạn sẽ cần đến khi phân ca cho nhân viên phải làm ở nhiều nơi khác nhau. Bạn có thể đặt điểm làm việc mặc định cho bảng phân ca trong Quản lý công ty > Bảng phân ca.',
      empty: 'Chưa có điểm làm việc nào',
      no_search_results: 'Rất tiếc, không tìm thấy điểm làm việc nào. Vui lòng thử lại với tên khác.',
      add_button: 'Thêm điểm làm việc',
      name_placeholder: 'Tên điểm làm việc',
      address_placeholder: 'Địa chỉ (VD: 890 Lê Lợi)',
      note_placeholder: '+ Thêm ghi chú tại đây. Ghi chú này sẽ được điền sẵn vào ca trực khi tạo ca mới...',
      got_wifi: 'Nhân viên có thể kết nối với wifi này để vào ca.',
      ask_to_apply_current_wifi: 'Sau khi thiết lập wifi, nhân viên có thể kết nối với wifi này để vào ca.',
      pay_rate: 'Mức lương',
      pay_rate_unit: 'đơn vị/giờ',
      schedules_note: 'Nếu không chọn bảng phân ca nào, tất cả bảng phân ca đều dùng được điểm làm việc này.',
      wifi_permission_denied:
        'Vui lòng cho phép truy cập vị trí để thiết lập wifi của điểm này. Sau đó, nhân viên có thể kết nối với wifi này để vào ca.',
      cannot_get_wifi_info:
        'Vui lòng kết nối mạng để thiết lập wifi của điểm này. Sau đó, nhân viên có thể kết nối với wifi này để vào ca.',
      address_not_found: 'Không tìm thấy địa chỉ. Hãy thử nhập tên đường và thành phố.',
      address_search_failed: 'Không thể tìm địa chỉ. Vui lòng kiểm tra kết nối mạng.',
      geographic_error_message:
        'Không xác định được địa chỉ của điểm này. Vui lòng chọn địa chỉ trong danh sách gợi ý.',
    },

    edit_job_site_screen: {
      title: 'Sửa điểm làm việc',
      delete_confirmation: 'Xoá vĩnh viễn điểm làm việc {{jobSiteName}}?',
    },

    add_your_team_screen: {
      title: 'Thêm nhóm của bạn',
      description: 'Thêm thành viên vào nhóm để bắt đầu phân ca và trò chuyện',
      add_team_member: 'Thêm email thủ công',
      share_join_code: 'Chia sẻ mã tham gia',
      join_code_desc:
        'Khi tham gia bằng mã, nhân viên mới có thể chọn đúng tên mình trong số các thành viên chưa có email để hoàn tất tài khoản.',
      import_from_contacts: 'Nhập từ danh bạ điện thoại',
    },

    share_join_code_screen: {
      title: 'Chia sẻ mã tham gia',
      description: 'Gửi mã bí mật này cho nhóm của bạn để mọi người tham gia nhanh chóng',
      tap_to_share: 'Nhấn để chia sẻ',
      enable: 'Bật mã tham gia',
      enable_description: 'Nhân viên có thể dùng mã này để tham gia vào tài khoản công ty',
      require_approval: 'Yêu cầu phê duyệt',
      require_approval_description: 'Nhân viên cần quản lý phê duyệt để tham gia vào tài khoản công ty',
      how_to_use_step_1: 'Sao chép mã',
      how_to_use_step_2: 'Gửi mã cho các thành viên trong nhóm',
      how_to_use_step_4: 'Duyệt hoặc từ chối yêu cầu tham gia',
      join_code_message: {
        title: '{{userName}} đã mời bạn dùng Norvik. Tham gia ngay!',
        content:
          'Mã tham gia Norvik của bạn là {{code}}.\nĐể bắt đầu, hãy mở liên kết này để cài đặt ứng dụng và dùng mã trên để hoàn tất đăng ký.\n{{- downloadAppUrl}}',
      },
      expired_on: 'Mã trên sẽ hết hạn vào',
      how_to_use: 'Dùng mã này như thế nào?',
      how_to_use_step_3: 'Giúp thành viên cài đặt Norvik và dùng mã để gửi yêu cầu tham gia',
      warning:
        '⚠️ Nếu trước đó bạn đã thêm thành viên chưa có email, nhân viên mới có thể chọn một trong các thành viên này để hoàn tất tài khoản.',
    },

    get_started_steps_screen: {
      add_positions_screen: {
        title: 'Thêm chức vụ',
        subtitle: 'Chức vụ có thể là vai trò, nhiệm vụ hoặc công việc trong doanh nghiệp của bạn',
        add_another_position: '+ Tự thêm chức vụ',
        note: 'Bạn có thể thêm và sửa chức vụ sau trong Menu > Quản lý công ty.',
      },
      add_address_screen: {
        title: 'Thêm địa chỉ chính',
        subtitle: 'Đây sẽ là điểm vào ca mặc định',
        note: 'Bạn có thể thêm địa điểm sau trong Menu > Quản lý công ty nếu doanh nghiệp có nhiều chi nhánh hoặc nhân viên phải làm ở nhiều nơi khác nhau.',
        no_address_warning:
          'Khi không có địa chỉ, Norvik không thể biết nhân viên vào ca ở quá xa điểm vào ca.\nBạn vẫn muốn tiếp tục?',
        no_geo_warning:
          'Không xác định được vị trí của địa chỉ này. Norvik không thể biết nhân viên vào ca ở quá xa điểm vào ca.\nBạn vẫn muốn tiếp tục?',
      },
      add_work_time_screen: {
        title: 'Thêm giờ làm việc',
        subtitle: 'Norvik sẽ gợi ý giờ cho ca trực giúp bạn lên lịch làm việc nhanh hơn.',
        common_shift_time_note: 'Giờ làm thông thường sẽ là giờ mặc định khi bạn tạo ca trực.',
        typical_work_hours: 'Một ca ở doanh nghiệp của bạn thường kéo dài bao lâu?',
        typical_work_hours_error: 'Thời lượng ca thông thường phải lớn hơn 0',
        common_shift_time: 'Ca làm ở doanh nghiệp của bạn thường từ mấy giờ đến mấy giờ?',
        night_shift_info: 'Bạn đã chọn giờ làm từ {{startTime}} đến {{endTime}} ngày hôm sau.',
        warning:
          'Thời lượng ca thông thường ({{typicalWorkDuration}}) không khớp với giờ làm thông thường ({{commonShiftDuration}})\nBạn vẫn muốn tiếp tục?',
      },
      add_your_team_screen: {
        title: 'Thêm nhóm của bạn',
        subtitle: 'Thêm thành viên vào tài khoản này để bắt đầu phân ca và trò chuyện',
        note: 'Bạn có thể thêm nhân viên và sửa thông tin của họ sau.',
        add_email: 'Thêm email ngay',
        sample_data_note: 'Chúng tôi đã thêm vài nhân viên mẫu cho bạn. ',
        join_code: ' Ngoài ra, bạn có thể thêm thành viên bằng các cách dưới đây.',
        member_added: 'Đã thêm {{name}} vào nhóm của bạn.',
        positions_desc: '{{name}} làm công việc gì?',
        no_email_warning:
          'Hãy cập nhật email của {{userName}} sớm để {{userName}} có thể truy cập ứng dụng Norvik để cập nhật ngày bận, yêu cầu nghỉ phép, gửi tin nhắn và ra vào ca.',
      },
      build_your_first_schedule_screen: {
        title: 'Phân ca đầu tiên',
        subtitle: 'Chọn thời gian và chức vụ cho ca bạn muốn phân',
        breaks_note:
          'Bạn có thể chọn cách tính giờ giải lao không lương (tự động trừ khỏi bảng chấm công hoặc nhân viên tự ra ca) trong Menu > Quản lý công ty.',
        published_success: 'Đăng ca trực thành công',
        assignee_subtitle:
          'Chọn người phụ trách ca {{position}} vào {{date}} từ {{startTime}} đến {{endTime}}',
        assignee_subtitle_without_position:
          'Chọn người phụ trách ca vào {{date}} từ {{startTime}} đến {{endTime}}',
        publish_assigned_shift_subtitle:
          'Đăng ca này để thông báo cho {{assigneeName}}. {{assigneeName}} cần xác nhận ca sau khi nhận thông báo.',
        published_success_subtitle:
          'Sau khi xác nhận, {{assigneeName}} có thể vào ca này bằng ứng dụng Norvik. Sau đó, bảng chấm công sẽ được gửi để bạn xem lại.',
      },
      book_demo_screen: {
        title: 'Bạn cần trợ giúp thêm?',
        subtitle: 'Thiết lập tài khoản cùng chuyên viên của chúng tôi',
        content:
          'Nếu cần trợ giúp, bạn hãy đặt một buổi hướng dẫn miễn phí để tìm hiểu cách dùng Norvik.\nChuyên viên của chúng tôi sẽ sớm liên hệ với bạn.',
        note: 'Hoàn toàn miễn phí. Chuyên viên của chúng tôi sẽ trả lời mọi câu hỏi và giúp bạn thiết lập tài khoản mà không thu phí.',
        book_now: 'Đặt ngay',
      },
    },

    onboarding_feedback_screen: {
      subtitle:
        'Chào {{name}}, vui lòng dành chút thời gian trả lời khảo sát sau để nhận đến {{amount}} vào số dư tài khoản của bạn.',
      leave_request: 'Yêu cầu nghỉ phép',
      rate_bad: 'Không tốt',
      rate_ok: 'Tạm ổn',
      rate_great: 'Rất tốt',
      reason: {
        lack_of_features: 'Thiếu tính năng tôi cần',
        hard_to_use: 'Khó dùng. Tôi cần thêm hướng dẫn',
        buggy: 'Nhiều lỗi và không ổn định',
        cumbersome: 'Dùng được nhưng khá rườm rà',
        just_feeling: 'Tôi chỉ thấy ứng dụng cần được cải thiện',
        dont_care: 'Tôi không quan tâm. Đóng khảo sát này đi',
      },
      explanation_question_placeholder: 'Ý kiến của bạn',
      thanks_message: 'Cảm ơn góp ý của bạn!',
      rate_question: 'Đến nay, trải nghiệm của bạn với ứng dụng Norvik thế nào?',
      rate_question_error: 'Vui lòng cho chúng tôi biết cảm nhận của bạn',
      needed_features_question: 'Bạn muốn thấy ứng dụng Norvik cải thiện điều gì nhất?',
      needed_features_question_error: 'Vui lòng chọn ít nhất một câu trả lời',
      reason_question: 'Vì sao bạn cảm thấy như vậy?',
      reason_question_error: 'Vui lòng cho chúng tôi biết vì sao bạn cảm thấy như vậy',
      explanation_question: 'Bạn có nhận xét hoặc đề xuất nào cho chúng tôi không?',
    },

    nomination_screen: {
      title: 'Huy hiệu đề cử',
      empty: '{{employeeName}} chưa được đề cử huy hiệu nào',
    },

    industries: {
      cleaning: 'Vệ sinh',
      food_beverages: 'Ăn uống',
      construction: 'Xây dựng',
      healthcare: 'Chăm sóc sức khoẻ',
      entertainment: 'Giải trí',
      hospitality: 'Nhà hàng, khách sạn',
      field_services: 'Dịch vụ tại chỗ',
      logistics: 'Vận chuyển, kho bãi',
      retail: 'Bán lẻ',
      other: 'Khác',
    },

    welcome_note_owner: {
      you_good: 'Bạn đã sẵn sàng!',
      config_more: 'Tuỳ chỉnh theo ý bạn',
      config_more_sub:
        'Nhấn "..." ở thanh dưới cùng để tuỳ chỉnh Norvik theo nhu cầu hoặc tìm hiểu cách dùng ứng dụng.',
      sample_data_step_loading: {
        creating_employee: 'Đang tạo nhân viên mẫu...',
        creating_schedule: 'Đang tạo ca trực mẫu...',
        creating_leave: 'Đang tạo yêu cầu nghỉ phép mẫu...',
        creating_timesheet: 'Đang tạo bảng chấm công mẫu...',
        creating_unavailability: 'Đang tạo ngày bận mẫu...',
        finishing: 'Đang hoàn tất...',
        done: 'Xong.',
      },
      start_with_sample_data: 'Bắt đầu với dữ liệu mẫu',
      welcome_next: 'Tự thiết lập từ đầu',
      feedback: 'Gửi góp ý cho chúng tôi',
      feedback_sub:
        'Cho chúng tôi biết điều gì tốt và điều gì còn thiếu để chúng tôi cải thiện ứng dụng cho bạn.',
      ready_going: 'Nếu đã quen dùng Norvik, bạn có thể tự thiết lập từ đầu.',
      sample_data_title: 'Bắt đầu như thế nào?',
      sample_data_sub:
        'Nếu bạn mới dùng Norvik, chúng tôi đã thêm sẵn dữ liệu mẫu để bạn làm quen với Norvik dễ hơn. Bạn có thể xoá dữ liệu này bất cứ lúc nào.',
      welcome: 'Chào mừng đến với Norvik',
      welcome_sub: 'Cách tốt hơn để phân ca, kết nối và quản lý nhóm của bạn.',
    },
  },
};

import type { UnfinishedTranslationTable } from '#/i18n/TranslationTable';

export const translate: UnfinishedTranslationTable = {
  translation: {
    home: 'Trang chủ',
    planning: 'Phân ca',
    schedule: 'Bảng phân ca',
    language: 'Ngôn ngữ',
    english: 'Tiếng Anh',
    french: 'Tiếng Pháp',
    vietnamese: 'Tiếng Việt',
    spanish: 'Tiếng Tây Ban Nha',
    german: 'Tiếng Đức',
    unpaid_break: 'Giải lao không lương',
    cannot_work: 'Từ chối',
    yesterday: 'Hôm qua',
    today: 'Hôm nay',
    today_short: 'Hnay',
    tomorrow: 'Ngày mai',
    shift: 'Ca làm việc',
    shiftWithCount: '{{count}} ca trực',
    shiftWithCount_plural: '{{count}} ca trực',
    time_off: 'Ngày nghỉ',
    employee: 'Nhân viên',
    member: 'Thành viên',
    timesheet: 'Chấm công',
    leave_request: 'Yêu cầu nghỉ phép',
    leave: 'Nghỉ phép',
    claim: 'Nhận',
    channel: 'Kênh trò chuyện',
    announcement: 'Thông báo',
    email: 'Email',
    position: 'Chức vụ',
    draft: 'Nháp',
    opening: 'Trống',
    pending: 'Đang chờ',
    awaiting_approval: 'Chờ duyệt',
    clockin: 'Vào ca',
    clockout: 'Ra ca',
    start_break: 'Nghỉ trưa',
    end_break: 'Vào ca',
    unscheduled_shift: 'Ca đột xuất',
    inbox: 'Tin nhắn',
    team_shifts: 'Ca của nhóm',
    my_shifts: 'Ca của tôi',
    term_description: 'Bấm Tiếp tục là bạn đã đồng ý với ',
    unavailable: 'Bận',
    preferred_working_time: 'Muốn làm việc',
    join_code: 'Mã tham gia',
    menu: 'Menu',
    oops: 'Oops!',
    manager: 'Quản lý',
    shift_offer: 'Đề nghị nhường ca',
    shift_swap: 'Đề nghị đổi ca',
    no_data: 'No Data',
    archive: 'Khoá',
    archived: 'Đã khoá',
    attendance_tracking: 'Chấm công',
    job_site: 'Điểm làm việc',
    yes: 'Yes',
    no: 'No',
    google_calendar: 'Google Calendar',
    iphone_calendar: 'iPhone Calendar',
    kiosk_pin_code: 'Mã ra vào ca',
    public_holiday: 'Nghỉ lễ',
    chats: 'Chats',
    message_board: 'Message board',
    message_board_plural: 'Message boards',
    subscriber: 'Người Đăng Ký',
    subscriber_plural: 'Những Người Đăng Ký',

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
          rejected: '{{model}} đã từ chối thành công.',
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
        message: 'Có lỗi xảy ra',
      },
    },

    datetime: {
      day: 'ngày',
      hour: 'giờ',
      minute: 'phút',
      second: 'giây',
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

    schedule_tour: {
      assign_shifts: {
        description: 'Nhấn vào ô trống để tạo ca mới. Nhấn và giữ ca để xem, chỉnh sửa hoặc xoá ca.',
      },
      view_shifts_by_persion_or_date: {
        description:
          'Nhấn vào nhân viên hoặc ngày để xem ca trực. Nhấn và giữ nhân viên để chuyển nhân viên đó lên đầu danh sách.',
      },
    },

    shifts_schedule_screen: {
      swipe_left_end: {
        body: {
          advanded_scheduling_available:
            'Norvik chỉ hỗ trợ quẹt trái để xem lịch làm việc của hai tuần gần đây. Để xem lịch làm việc cũ hơn, vui lòng dùng bộ lọc ở góc phải trên cùng của màn hình.',
        },
      },
      swipe_right_end: {
        body: {
          advanded_scheduling_available:
            'Norvik chỉ hỗ trợ quẹt phải để xem lịch làm việc của bốn tháng tới. Để xem lịch làm việc sau đó, vui lòng dùng bộ lọc ở góc phải trên cùng của màn hình.',
        },
      },
      tour_text: 'Lên lịch như thế nào?',
    },

    shift_details_screen: {
      from_kiosk: 'From Kiosk App',
      sync_success: 'Tất cả sự kiện đã được đồng bộ với Norvik server',
      norvik_notices: 'Ghi Chú từ Norvik',
      attendance_warning: {
        sync_failed: 'Không thể đồng bộ sự kiện này với Norvik server',
        sync_failed_plural: 'Không thể đồng bộ một số sự kiện với Norvik server',
      },
    },

    shift_schedule_export_screen: {
      sync_with_gg_calendar: {
        how_to_use: {
          google: {
            step6: "Click 'Add Calendar'",
          },
        },
      },
    },

    walkthrough: {
      scheduler: {
        welcome: {
          title: 'Norvik Scheduler 🗓️',
        },
      },
      scheduler_availability: {
        welcome: {
          body: 'Norvik hiển thị tất cả ngày nghỉ, ngày bận và thời gian làm việc ưa thích của nhân viên ở đây, giúp việc tạo lịch làm việc cho đội của bạn trở nên đơn giản hơn.',
        },
        leave: {
          title: 'Nghỉ Phép',
        },
        preferred: {
          title: 'Ưu Tiên làm Việc',
        },
        unavailable: {
          title: 'Không Có Sẵn',
        },
      },
      message_board: {
        instruction: {
          title: 'Message Boards 📨',
        },
      },
    },

    timeclock: {
      wifi: 'Wifi',
    },

    timesheets_screen: {
      empty: {
        button_description: '',
      },
    },

    myleaves_screen: {
      filter_message: {
        default: 'Tất cả ngày nghỉ {{states}}',
        with_from: 'Tất cả ngày nghỉ {{states}} từ ngày {{fromTime}}',
        with_from_to: 'Tất cả ngày nghỉ {{states}} từ ngày {{fromTime}} đến ngày {{toTime}}',
      },
    },

    messages_screen: {
      manage_channel_description: '',
    },

    direct_messages_screen: {
      empty_state_desc: '',
    },

    today_tasks_screen: {
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    task_lists_screen: {
      filter_empty: {
        headline: '',
        body: '',
      },
    },

    home_screen: {
      sample_data:
        'Chúng tôi đã thêm dữ liệu mẫu vào để bạn làm quen với Norvik nhanh hơn. Bạn có thể xóa chúng bất kì lúc nào trong Menu > Quản lý công ty.',
      get_started_steps: {
        instruction: {
          build_your_first_schedule: {
            heading: 'Woohoo!',
          },
        },
      },
      employee_get_started_steps: {
        instruction: {
          clock_in: {
            heading: 'Woohoo!',
          },
        },
      },
    },

    workspace_screen: {
      about: 'Về Norvik',
      rate_us: 'Norvik hữu ích? Đánh giá ngay!',
    },

    company_dashboard_screen: {
      filter_message: {
        default: '',
        with_from: 'Từ ngày {{fromTime}}',
        with_to: ' đến ngày {{toTime}}',
        with_schedule_name: ' thuộc {{scheduleName}}',
      },
    },

    app_tour: {
      timesheets: {
        description:
          'Norvik tự động và an toàn ghi lại bảng chấm công của nhân viên. Xác minh, chỉnh sửa và phê duyệt bảng chấm công để tính lương chính xác.',
      },
    },

    product_tour_screen: {
      title: 'Xem cách sử dụng',
    },

    welcome_screen: {
      slide1: {
        content:
          'Không cần phiếu chấm công thủ công. ###Tạo lịch làm trên điện thoại và gửi cho nhân viên ngay.',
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

    sign_up_welcome_screen: {
      sub_title: '',
    },

    sign_up_business_start_time_and_referrer_screen: {
      q1: {
        a1: 'Ngay lập tức',
        a2: 'Trong tương lai gần',
        a3: 'Đang tìm hiểu sơ sơ',
      },
    },

    sign_up_employee_congrats_screen: {
      callout_approved: '',
    },

    sign_in_verification_screen: {
      sub_title_phone:
        'Vui lòng nhập mã OTP chúng tôi đã gửi đến {{phoneNumber}}. Mã OTP có hiệu lực trong 30 phút',
      sub_title_email:
        'Vui lòng nhập mã OTP chúng tôi đã gửi đến {{email}}. Mã OTP có hiệu lực trong 30 phút',
    },

    language_screen: {
      change_language_confirmation: 'Ứng dụng sẽ tải lại để thay đổi có hiệu lực.',
    },

    people_screen: {
      people_tab: {
        filter_message: '{{employees}} thuộc {{schedule}}',
      },
    },

    about_screen: {
      title: 'Về Norvik',
    },

    company_management_payroll_setup_screen: {
      delete_confirmation:
        'Bạn có muốn xoá kỳ trả lương {{payCalendarPeriodName}} không?\nNhân viên của kỳ trả lương này sẽ được thêm vào kỳ trả lương mặc định.',
    },

    company_management_edit_pay_period_screen: {
      employee_note:
        'Mỗi nhân viên phải có một kỳ trả lương. Để gỡ bỏ một nhân viên khỏi kỳ trả lương này, vui lòng thêm nhân viên đó vào một kỳ trả lương khác.\nNhân viên mới được thêm vào kỳ trả lương này sẽ được gỡ bỏ khỏi những kỳ trả lương khác.',
    },

    employee_screen: {
      kiosk_pin_code_desc2: 'ứng dụng Norvik Kiosk',
    },

    share_join_code_screen: {
      enable_description: 'Nhân viên có thể dùng mã này để tham gia vào tài khoản công ty',
      require_approval_description: 'Nhân viên cần quản lý phê duyệt để tham gia vào tài khoản công ty',
    },

    get_started_steps_screen: {
      add_work_time_screen: {
        subtitle: 'Norvik sẽ gợi ý giờ cho ca trực giúp bạn lên lịch làm việc nhanh hơn.',
      },
      add_your_team_screen: {
        no_email_warning:
          'Hãy cập nhật email của {{userName}} sớm để {{userName}} có thể truy cập ứng dụng Norvik để cập nhật ngày bận, yêu cầu nghỉ phép, gửi tin nhắn và ra vào ca.',
      },
      build_your_first_schedule_screen: {
        published_success: 'Đăng ca trực thành công',
      },
    },

    welcome_note_owner: {
      welcome: 'Chào mừng đến với Norvik',
    },
  },
};
